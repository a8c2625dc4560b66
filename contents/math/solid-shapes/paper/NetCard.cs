namespace Tovana.Contents.Math.SolidShapes;

/// <summary>Cards beside the mat that tell how many nets there are.</summary>
internal static class NetCard
{
    private const float Size = 190;

    public static readonly Picture Question = Things.Card("?", Colors.Orange, Size, Size);

    public static Picture Show(Solid solid) => solid.ToPicture(Quaternion.Identity, 1).OnCard(Colors.Orange, Size, Size);
}

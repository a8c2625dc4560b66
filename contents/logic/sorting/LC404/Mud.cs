namespace Tovana.Contents.Logic.LC404;

/// <summary>Spots of mud on something, which go away in the washing machine.</summary>
internal static class Mud
{
    public const string Name = "mud";

    public static void AddMud(this Node thing, float height, int order) =>
        thing.Picture(Things.Dirt(), new(0, -height * 0.02f), height * 0.42f, order).Node.Name = Name;
}

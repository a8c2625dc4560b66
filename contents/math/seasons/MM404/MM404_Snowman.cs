namespace Tovana.Contents.Math.MM404;

/// <summary>A snowman to be built.</summary>
public sealed class MM404_Snowman : BuiltFigure
{
    private const float Slender = 0.86f;

    private static readonly Dictionary<EPartType, int> s_orders = new()
    {
        [EPartType.Arm] = -1,
        [EPartType.Mouth] = 2,
        [EPartType.Eyes] = 2,
        [EPartType.Muffler] = 3,
        [EPartType.Nose] = 4,
        [EPartType.Hat] = 5,
    };

    public static MM404_Snowman Add(Node stage, EMM404_ObjectType type, Vector2 at = default, params int[] looks)
    {
        var body = SnowBody.All[type - EMM404_ObjectType.Snowman1];
        var (node, size) = (new Node(body.Name, stage) { LocalPosition = new(at, 0) }, body.Picture.Size);
        node.Picture(body.Picture, new(0, size.Y / 2), size.Y);
        node.Area(size with { X = size.X * Slender }, new(0, size.Y / 2));
        var snowman = node.Add<MM404_Snowman>(own => (own.objectType, own.danceKey) = ((int)type, MM404_SoundKey.mm404_06_snowman));
        foreach (var (part, order) in s_orders)
            snowman.AddPlace((int)part, body.PlaceOf(part), order);
        foreach (var look in looks)
            snowman.SetPartData(SnowParts.All[look]);
        return snowman;
    }
}

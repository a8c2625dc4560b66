namespace Tovana.Stock;

/// <summary>The figure of a bird: two feet, two wings on joints, and a tail.</summary>
internal static class Bird
{
    public static readonly string[] Feet = ["footL", "footR"];

    private const float Ankle = 8;

    public static SkeletonData Make(string name, Fowl fowl)
    {
        var (width, height) = (fowl.Length / 2, fowl.Height / 2);
        var apart = fowl.IsUpright ? width * 0.42f : width * 0.2f;
        var shoulder = fowl.IsUpright ? new Vector2(width * 0.86f, height * 0.42f) : fowl.HasArms ? new Vector2(width * 0.62f, -height * 0.04f) : new Vector2(width * 0.12f, height * 0.36f);
        var figure = new SkeletonBuilder(name)
            .Bone("root", size: fowl.Size)
            .Bone("shadow", "root")
            .Bone("all", "root")
            .Bone("footL", "all", -apart, Ankle)
            .Bone("footR", "all", apart, Ankle)
            .Bone("hip", "all", 0, fowl.Legs + height)
            .Bone("legL", "hip", -apart * 0.9f, -height * 0.6f)
            .Bone("legR", "hip", apart * 0.9f, -height * 0.6f)
            .Bone("body", "hip")
            .Bone("torso", "body")
            .Bone("tail", "body", -width * (fowl.Tail is null ? 0.72f : 0.42f), height * (fowl.Tail is null ? 0.2f : 0.06f), size: fowl.Tail is null ? 1 : fowl.Height / 115)
            .Bone("wingL", "body", fowl.IsUpright ? -shoulder.X : shoulder.X + 14, shoulder.Y + 4)
            .Bone("wingR", "body", shoulder.X, shoulder.Y)
            .Bone("shoulder", "body", fowl.IsUpright ? 0 : width * 0.5f, height * 0.1f)
            .Bone("head", "body", fowl.IsUpright ? 0 : (width * 0.34f) + fowl.Neck.X, fowl.Neck.Y, size: fowl.HeadSize)
            .Bone("nape", "head", 0, 50)
            .Slot("shadow", "shadow", BirdParts.Shadow(fowl));
        if (!fowl.IsUpright)
        {
            if (fowl.Tail is not { } own)
                figure.Slot("tail", "tail", BirdParts.Tail(fowl));
            else if (BodyParts.Tail(own, fowl.Fur.Darker(0.06f), fowl.Fur) is { } tail)
                figure.Slot("tail", "tail", tail);
            figure.Slot("wingL", "wingL", BirdParts.Wing(fowl, -1));
        }
        foreach (var side in new[] { "L", "R" })
            figure.Limb($"leg{side}", $"leg{side}", $"foot{side}", BirdParts.Leg(fowl)).Slot($"foot{side}", $"foot{side}", BirdParts.Foot(fowl));
        figure.Limb("neck", "shoulder", "nape", new Limb(84 * fowl.HeadSize, 1, fowl.Breast ?? fowl.Fur)).Slot(Rigs.Body, "torso", BirdParts.Trunk(fowl));
        if (fowl.IsUpright)
            figure.Slot("wingL", "wingL", BirdParts.Wing(fowl, -1));
        figure.Slot("wingR", "wingR", BirdParts.Wing(fowl, 1));
        HeadJoint.AddTo(figure, fowl.Head);
        figure.Bone("hand", "face", fowl.Head.Face.Mouth.X, fowl.Head.Face.Mouth.Y).Slot(Biped.Held, "hand");
        BirdMoves.AddTo(figure, fowl);
        var top = fowl.Legs + height + fowl.Neck.Y + (fowl.Head.Top * fowl.HeadSize);
        figure.Data.Bounds = new Rect(-fowl.Length * 0.8f * fowl.Size, -10 * fowl.Size, fowl.Length * 1.6f * fowl.Size, (top + 20) * fowl.Size);
        UnknownNames.Help(figure.Data);
        return figure.Data;
    }
}

namespace Tovana.Stock;

/// <summary>The figure of a character on two legs, with all its standard animations.</summary>
internal static class Biped
{
    public const string Eyes = "eyes", Mouth = "mouth", Held = "held", NearArm = "armL near";

    public static SkeletonData Make(Look look)
    {
        var builder = new SkeletonBuilder(look.Name)
            .Bone("root")
            .Bone("all", "root")
            .Bone("hip", "all", 0, 62)
            .Bone("body", "hip")
            .Bone("head", "body", 0, 138)
            .Bone("armL", "body", -58, 120, -14)
            .Bone("armR", "body", 58, 120, 14)
            .Bone("hand", "armR", 0, -68)
            .Bone("legL", "hip", -32, 4)
            .Bone("legR", "hip", 32, 4)
            .Slot("shadow", "root", BodyParts.Shadow())
            .Slot("legL", "legL", BodyParts.Leg("legL", look))
            .Slot("legR", "legR", BodyParts.Leg("legR", look))
            .Slot("armL", "armL", BodyParts.Arm("armL", look))
            .Slot("body", "body", BodyParts.Body(look));
        if (look.Head is { } head)
            builder.Slot("head", "head", new Attachment("head", new Sprite(head) { Pivot = new Vector2(0.5f, 0.08f) })).Slot(Eyes, "head").Slot(Mouth, "head");
        else
            builder
                .Slot("head", "head", HeadParts.Part("head", p => HeadParts.Head(p, look)))
                .Slot(Eyes, "head", Face("open", HeadParts.OpenEyes), Face("closed", HeadParts.ClosedEyes), Face("happy", HeadParts.HappyEyes), Face("wide", HeadParts.WideEyes), Face("sad", HeadParts.SadEyes))
                .Slot(Mouth, "head", Face("smile", HeadParts.Smile), Face("talk", HeadParts.Talk), Face("laugh", HeadParts.Laugh), Face("frown", HeadParts.Frown), Face("round", HeadParts.Round));
        builder.Slot(NearArm, "armL").Slot("armR", "armR", BodyParts.Arm("armR", look)).Slot(Held, "hand");
        builder.Data.DefaultSkin.Set(NearArm, BodyParts.Arm(NearArm, look));
        BipedMoves.AddTo(builder, look.Pace);
        builder.Data.Bounds = new Rect(-150, -20, 300, 420);
        builder.Data.Resolve = name => AnimationNames.Find(builder.Data, name);
        return builder.Data;

        Attachment Face(string name, Action<Painter, Look> draw) => HeadParts.Part(name, p => draw(p, look));
    }
}

namespace Tovana.Stock;

/// <summary>The figure of a character on two legs. Hands and feet have bones of their own; soft limbs join them to the body.</summary>
internal static class Biped
{
    public const string Body = "body", Held = "held";

    public static SkeletonData Make(Look look)
    {
        var build = look.Build;
        var (shoulder, rest) = (build.Shoulder, look.RestOfHands());
        var figure = new SkeletonBuilder(look.Name)
            .Bone("root", size: look.Size)
            .Bone("shadow", "root")
            .Bone("all", "root")
            .Bone("footL", "all", -build.FootX, 22)
            .Bone("footR", "all", build.FootX, 22)
            .Bone("hip", "all", 0, build.HipHeight)
            .Bone("legL", "hip", -build.FootX * 0.92f, 2)
            .Bone("legR", "hip", build.FootX * 0.92f, 2)
            .Bone("tail", "hip", look.Tail == Tail.Wings ? 0 : -build.BellyWidth * 0.55f, look.Tail == Tail.Wings ? 84 : 8)
            .Bone("dress", "hip")
            .Bone("body", "hip")
            .Bone("torso", "body")
            .Bone("head", "body", 0, build.Neck, size: build.Head)
            .Bone("armL", "body", -shoulder.X, shoulder.Y)
            .Bone("armR", "body", shoulder.X, shoulder.Y)
            .Bone("handL", "body", -rest.X, rest.Y)
            .Bone("hand", "body", rest.X, rest.Y)
            .Slot("shadow", "shadow", BodyParts.Shadow())
            .Slot($"{Fit.Behind}", "root");
        if (look.Dress == Dress.SpaceSuit)
            figure.Slot("pack", "torso", SpaceSuit.Pack(look));
        if (look.Shell is { } shell)
            figure.Slot(TurtleParts.Back, "torso", TurtleParts.Shell(shell));
        if (BodyParts.Tail(look.Tail, look.Fur.Darker(0.1f), look.Tail == Tail.Bushy ? look.Belly : look.Fur) is { } tail)
            figure.Slot("tail", "tail", tail);
        if (look.Dress is not (Dress.Sheet or Dress.Snowball))
            figure
                .Limb("legL", "legL", "footL", BodyParts.Leg(look, -1))
                .Limb("legR", "legR", "footR", BodyParts.Leg(look, 1))
                .Slot("footL", "footL", BodyParts.Foot(look))
                .Slot("footR", "footR", BodyParts.Foot(look));
        figure.Slot(Body, "torso", BodyParts.Body(look), BodyParts.Body(look, isBack: true));
        if (look.Dress is not (Dress.None or Dress.SpaceSuit))
            figure.Slot("dress", "dress", look.Dress == Dress.Coat ? [DressParts.Draw(look), DressParts.Draw(look, isBack: true)] : [DressParts.Draw(look)]);
        figure.Slot($"{Fit.Neck}", "head", look.Scarf is { } scarf ? [BodyParts.Scarf(build.ShoulderWidth, scarf)] : []);
        figure.Slot($"{Fit.Waist}", "torso");
        IHead head = look.OwnHead ?? (look.Head is { } picture ? new PictureHead(picture, look) : look.Shell is null ? new DrawnHead(look) : TurtleParts.Head(look));
        HeadJoint.AddTo(figure, head, look.Hat);
        figure
            .Slot(Held, "hand")
            .Limb("armL", "armL", "handL", BodyParts.Arm(look, -1))
            .Slot("handL", "handL", BodyParts.Hand(look))
            .Limb("armR", "armR", "hand", BodyParts.Arm(look, 1))
            .Slot("handR", "hand", head.Face.IsPlain ? [BodyParts.Hand(look), BodyParts.PinchingHand(look)] : [BodyParts.Hand(look)])
            .Slot($"{Fit.Before}", "root");
        BipedMoves.AddTo(figure, look, head);
        figure.Data.Bounds = new Rect(-150 * look.Size, -20 * look.Size, 300 * look.Size, 420 * look.Size);
        UnknownNames.Help(figure.Data, color => Dressed(figure.Data, look with { Shirt = color }));
        return figure.Data;
    }

    /// <summary>The same character in another shirt.</summary>
    private static Skin Dressed(SkeletonData figure, Look look)
    {
        var skin = new Skin($"{look.Shirt}").Set(Body, BodyParts.Body(look)).Set(Body, BodyParts.Body(look, isBack: true));
        foreach (var (slot, hand, side) in new[] { ("armL", "handL", -1), ("armR", "hand", 1) })
            skin.Set(slot, BodyParts.Arm(look, side).Between(figure, slot, hand));
        return skin;
    }
}

namespace Tovana.Stock;

/// <summary>Joins a head to a figure. All who live have the same eyes and mouths, so that all can blink, talk and laugh.</summary>
internal static class HeadJoint
{
    public const string Eyes = "eyes", Mouth = "mouth", Muzzle = "muzzle", Hat = "hat", Skull = "head", Back = "back", Glasses = "glasses";

    private const float HatDepth = 10;

    /// <summary>Whether somebody is little else than a head: a clock with hands, a shape with corners. Children aim at those, so they keep still.</summary>
    public static bool IsAll(SkeletonData figure) => figure.FindBone(ShapeFriend.Bone) >= 0 || (figure.FindBone("head") is var head and >= 0 && figure.Bones[head].Rest.ScaleX > 2);

    /// <summary>Adds it to the figure's bone "head".</summary>
    public static void AddTo(SkeletonBuilder figure, IHead head, Picture? hat = null)
    {
        // Glasses are as wide as the eyes are apart.
        figure.Bone("face", "head").Bone(Glasses, "face", 0, head.Face.Eye.Y, size: head.Face.Eye.X / new Face().Eye.X).Bone(Hat, "head", 0, head.Top - HatDepth);
        foreach (var part in head.Loose)
            figure.Bone(part.Name, "head", part.Joint.X, part.Joint.Y);
        AddLoose(isInFront: false);
        figure.Slot(Skull, "head", head.Skull with { Name = Skull }, head.Back with { Name = Back });
        AddLoose(isInFront: true);
        var eyes = FaceParts.Eyes(head.Face);
        figure.Slot(Muzzle, "face", head.Muzzle).Slot(Mouth, "face", FaceParts.Mouths(head.Face)).Slot(Eyes, "face", [new LivingEyes(eyes[0], head.Face), .. eyes[1..]])
            .Slot($"{Fit.Eyes}", Glasses)
            .Slot(Hat, Hat, hat is null ? [] : [HeadParts.Hat(hat)])
            .Slot($"{Fit.Head}", "head");

        void AddLoose(bool isInFront)
        {
            foreach (var part in head.Loose)
                if (part.IsInFront == isInFront)
                    figure.Slot(part.Name, part.Name, part.Look);
        }
    }

    /// <summary>Lets loose parts follow a movement in their own time.</summary>
    public static void Settle(MovementBuilder move, IHead head)
    {
        foreach (var part in head.Loose)
            move.Trail(part.Name, part.Tip, part.Swings);
    }
}

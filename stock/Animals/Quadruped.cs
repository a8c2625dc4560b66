namespace Tovana.Stock;

/// <summary>The figure of an animal on four legs. The hip carries the trunk; feet stay where they are put, and soft limbs join them to it.</summary>
internal static class Quadruped
{
    /// <summary>In the order in which a walking animal sets them down.</summary>
    public static readonly string[] Feet = ["hindNear", "frontFar", "hindFar", "frontNear"];

    private const float FarShade = 0.16f, FarStep = 17;

    public static SkeletonData Make(string name, Beast beast)
    {
        var (radius, back, neck) = (beast.Radius, beast.Back, beast.Neck);
        var hip = -back / 2;
        var figure = new SkeletonBuilder(name)
            .Bone("root", size: beast.Size)
            .Bone("shadow", "root")
            .Bone("all", "root")
            .Bone("hip", "all", hip, beast.HipHeight)
            .Bone("body", "hip")
            .Bone("torso", "body")
            // A thick tail goes on from the back without a step.
            .Bone("tail", "body", -radius * (beast.HasThickTail ? 0.62f : 0.9f), radius * (beast.HasThickTail ? 0.3f : 0.42f), size: beast.TailSize)
            .Bone("shoulder", "body", back + (radius * 0.1f), radius * 0.1f)
            .Bone("head", "body", back + neck.X, neck.Y, size: beast.HeadSize)
            .Bone("nape", "head", 0, 60)
            .Bone("withers", "body", back - (radius * 0.22f), radius * 0.3f)
            .Bone("crest", "head", -26, 110);
        foreach (var foot in Feet)
        {
            var (isFront, step) = (foot.StartsWith("front", StringComparison.Ordinal), foot.EndsWith("Far", StringComparison.Ordinal) ? FarStep : 0);
            figure
                .Bone(foot, "all", hip + (isFront ? back + (radius * 0.2f) : -radius * 0.3f) + step, beast.Ankle)
                .Bone($"{foot}Leg", isFront ? "body" : "hip", (isFront ? back + (radius * 0.12f) : -radius * 0.26f) + step, -radius * 0.3f);
        }
        figure.Slot("shadow", "shadow", BeastParts.Shadow(beast));
        if (BodyParts.Tail(beast.Tail, beast.Fur.Darker(0.06f), beast.TailTip) is { } tail)
            figure.Slot("tail", "tail", tail);
        AddLegs("Far", FarShade);
        if (beast.Mane is { } mane)
            figure.Limb("mane", "withers", "crest", BeastParts.Neck(beast, mane));
        if (beast.Plates is { } plates)
            figure.Slot("plates", "torso", BeastParts.Plates(beast, plates));
        figure.Limb("neck", "shoulder", "nape", BeastParts.Neck(beast, beast.Coat));
        figure.Slot(Rigs.Body, "torso", BeastParts.Trunk(beast));
        if (beast.Armour is { } armour)
            figure.Bone("armour", "torso").Slot("armour", "armour", BeastParts.Armour(beast, armour));
        AddLegs("Near", 0);
        if (beast.HasLongHair)
            figure.Slot("hair", "torso", BeastParts.Hair(beast));
        HeadJoint.AddTo(figure, beast.Head);
        // It carries things in its mouth.
        figure.Bone("hand", "face", beast.Head.Face.Mouth.X, beast.Head.Face.Mouth.Y).Slot(Biped.Held, "hand");
        QuadrupedMoves.AddTo(figure, beast);
        var height = beast.HipHeight + neck.Y + (beast.Head.Top * beast.HeadSize);
        figure.Data.Bounds = new Rect(-beast.Length * 0.75f * beast.Size, -10 * beast.Size, beast.Length * 1.5f * beast.Size, (height + 20) * beast.Size);
        UnknownNames.Help(figure.Data, color => Dyed(figure.Data, beast with { Coat = color, LegColor = color }));
        return figure.Data;

        void AddLegs(string side, float shade)
        {
            foreach (var foot in Feet)
                if (foot.EndsWith(side, StringComparison.Ordinal))
                    figure.Limb($"{foot}Leg", $"{foot}Leg", foot, BeastParts.Leg(beast, shade)).Slot(foot, foot, BeastParts.Foot(beast, shade));
        }
    }

    /// <summary>The same animal with another coat.</summary>
    private static Skin Dyed(SkeletonData figure, Beast beast)
    {
        var skin = new Skin($"{beast.Coat}").Set(Rigs.Body, BeastParts.Trunk(beast)).Set("neck", BeastParts.Neck(beast, beast.Coat).Between(figure, "neck", "nape"));
        foreach (var foot in Feet)
            skin.Set($"{foot}Leg", BeastParts.Leg(beast, foot.EndsWith("Far", StringComparison.Ordinal) ? FarShade : 0).Between(figure, $"{foot}Leg", foot));
        return skin;
    }
}

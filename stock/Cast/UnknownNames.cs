namespace Tovana.Stock;

/// <summary>What figures do with names that they lack. A lecture's code goes on, and the child sees something that fits.</summary>
internal static class UnknownNames
{
    private const float HeldHeight = 110;

    private static readonly (string Bone, string[] Words)[] s_places =
    [
        (HeadJoint.Hat, ["hat", "cap", "crown", "helmet", "wig", "hair", "ribbon"]),
        ("face", ["face", "eye", "eyes", "glasses", "mouth", "nose", "mask", "beard"]),
        ("head", ["head", "neck", "scarf"]),
        ("footR", ["foot", "feet", "leg", "shoe", "shoes"]),
        ("tail", ["tail"]),
        ("hand", ["hand", "arm", "finger", "hold"]),
        (Biped.Body, ["body", "belly", "bag", "shirt", "dress", "clothes"]),
    ];

    public static void Help(SkeletonData figure, Func<Color, Skin>? dye = null)
    {
        figure.Resolve = name => AnimationNames.Find(figure, name);
        figure.ResolveBone = name => PlaceOf(figure, name);
        figure.ResolveSkin = name => SkinOf(figure, name, dye ?? (color => Dyed(figure, color)));
        figure.ResolveAttachment = (slot, name) => AttachmentOf(figure, slot, name);
    }

    /// <summary>The bone that a name speaks of, else the hand of those who have one.</summary>
    private static string PlaceOf(SkeletonData figure, string name)
    {
        var words = AnimationNames.Words(name);
        var isLeft = words.Contains("l") || words.Contains("left");
        foreach (var (bone, family) in s_places)
        {
            var own = isLeft && bone is "hand" ? "handL" : isLeft && bone is "footR" ? "footL" : bone;
            if (figure.FindBone(own) >= 0 && words.Any(family.Contains))
                return own;
        }
        return figure.FindBone("hand") >= 0 ? "hand" : figure.FindBone(Rigs.Body) >= 0 ? Rigs.Body : figure.Bones[0].Name;
    }

    /// <summary>A skin in the colour of its name; numbers stand for the colours in their order, and the first is the figure as it is.</summary>
    private static Skin SkinOf(SkeletonData figure, string name, Func<Color, Skin> dye)
    {
        foreach (var word in AnimationNames.Words(name))
            if (Colors.Named(word) is { } color)
                return dye(color);
        return int.TryParse(string.Concat(name.Where(char.IsAsciiDigit)), out var number) && number > 1 ? dye(Colors.Eight[number % Colors.Eight.Count]) : figure.DefaultSkin;
    }

    private static Skin Dyed(SkeletonData figure, Color color)
    {
        var skin = new Skin($"{color}");
        foreach (var slot in figure.Slots)
            if (slot.Name == Rigs.Body)
                foreach (var attachment in figure.DefaultSkin.In(slot.Name))
                    if (attachment.Sprite is { Picture: { } picture } sprite)
                        skin.Set(slot.Name, attachment with { Sprite = new Sprite(picture.Tint(color)) { Pivot = sprite.Pivot, PixelsPerUnit = sprite.PixelsPerUnit } });
        return skin;
    }

    /// <summary>The picture that the names speak of. A thing that nobody knows becomes a coloured ball, so that there is something to see.</summary>
    private static Attachment? AttachmentOf(SkeletonData figure, string slot, string name)
    {
        var words = AnimationNames.Words(name);
        if (words.Contains("stroke") || words.Contains("outline"))
            return Rigs.Edge;
        var picture = Find(words) ?? Find(AnimationNames.Words(slot)) ?? Things.Piece(Form.Circle, Colors.Eight[name.Length % Colors.Eight.Count]);
        var height = figure.FindBone("hand") >= 0 ? HeldHeight : figure.Bounds.Height * 0.5f;
        return new Attachment(name, new Sprite(picture) { PixelsPerUnit = picture.Size.Y / height })
        {
            // What stands on the ground carries things in its middle.
            Place = new(0, figure.FindBone("hand") < 0 ? figure.Bounds.Height / 2 : 0),
        };
    }

    private static Picture? Find(string[] words)
    {
        foreach (var word in (string[])[string.Join(' ', words), .. words.Reverse()])
            foreach (var one in (string[])[word, word.TrimEnd('s')])
                if (one.Length > 2 && Pictures.Has(one))
                    return Pictures.Get(one);
        return null;
    }
}

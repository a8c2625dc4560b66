namespace Tovana.Stock;

/// <summary>
/// Finds the animation that a lecture means: by its name, without numbers, sides and capitals, then by its family. Only
/// <see cref="AnimationState.HasAnimation"/> tells whether a figure really has one of that name.
/// </summary>
public static class AnimationNames
{
    private static readonly (string Animation, string[] Words)[] s_families =
    [
        ("idle", ["idle", "default", "stand", "wait", "stop"]),
        ("wrong", ["wrong", "fail", "sad", "no"]),
        ("clear", ["clear", "clap", "success", "finish", "complete"]),
        ("correct", ["correct", "right", "happy", "good", "yes"]),
        ("dance", ["dance", "party"]),
        ("run", ["run"]),
        ("walk", ["walk", "move", "go", "drive", "roll"]),
        ("appear", ["appear", "arrive", "in", "show", "pop"]),
        ("disappear", ["disappear", "exit", "out", "hide", "vanish"]),
        ("talk", ["talk", "speak", "say"]),
        ("smile", ["smile", "laugh"]),
        ("touch", ["touch", "reaction", "click", "tap", "press"]),
        ("open", ["open"]),
        ("close", ["close"]),
        ("push", ["push"]),
        ("carry", ["carry"]),
        ("hold", ["hold"]),
        ("throw", ["throw", "drop"]),
        ("turn", ["turn", "spin"]),
        ("greeting", ["greeting", "hello", "hi", "bye"]),
        ("surprise", ["surprise", "oh"]),
        ("curious", ["curious", "look", "think"]),
        ("eat", ["eat", "bite"]),
        ("jump", ["jump", "hop", "stamping"]),
        ("sit", ["sit"]),
        ("sleep", ["sleep"]),
        ("fly", ["fly"]),
        ("swim", ["swim"]),
        // Who has no legs goes in its own way.
        ("move", ["walk", "run", "go"]),
        ("swim", ["walk", "run", "move", "go"]),
        ("fly", ["walk", "run", "move", "go"]),
    ];

    /// <summary>The nearest animation that the figure has, or null.</summary>
    public static Movement? Find(SkeletonData figure, string name)
    {
        var words = Words(name);
        if (figure.FindAnimation(string.Concat(words)) is { } plain)
            return plain;
        foreach (var word in words)
        {
            if (figure.FindAnimation(word) is { } one)
                return one;
            foreach (var (animation, family) in s_families)
                if (family.Contains(word) && figure.FindAnimation(animation) is { } kin)
                    return kin;
        }
        foreach (var (animation, family) in s_families)
            if (family.Any(member => member.Length > 3 && name.Contains(member, StringComparison.OrdinalIgnoreCase)) && figure.FindAnimation(animation) is { } near)
                return near;
        return null;
    }

    /// <summary>"LeftMove_01" is "left", "move".</summary>
    internal static string[] Words(string name)
    {
        var text = new System.Text.StringBuilder();
        foreach (var letter in name)
        {
            if (char.IsUpper(letter))
                text.Append(' ');
            text.Append(char.IsLetter(letter) ? char.ToLowerInvariant(letter) : ' ');
        }
        return text.ToString().Split(' ', StringSplitOptions.RemoveEmptyEntries);
    }
}

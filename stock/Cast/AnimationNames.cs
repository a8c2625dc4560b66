namespace Tovana.Stock;

/// <summary>
/// Finds the animation that a lecture means: by its name, without numbers, sides and capitals, then by its family. Only
/// <see cref="AnimationState.HasAnimation"/> tells whether a figure really has one of that name.
/// </summary>
public static class AnimationNames
{
    /// <summary>Words that tell where or which way: they count only where no other does, as in "right_fail" and "walk_in", the first ones sooner.</summary>
    private static readonly string[] s_asides = [
        "animation", "beam", "around", "end", "start", "side", "cake", "change", "play", "on", "off",
        "stroke", "line", "up", "down", "in", "out", "no", "go", "hi", "oh", "back", "front", "left", "right",
    ];

    private static readonly (string Animation, string[] Words)[] s_families =
    [
        // What is said with two words.
        ("walk_front", ["movefront", "frontmove", "frontwalk"]),
        ("walk_back", ["moveback", "backmove", "backwalk"]),
        ("jump_back", ["jumpback", "backjump"]),
        ("back", ["moveback", "backmove", "walkback"]),
        ("outline", ["idleline", "idlestroke"]),
        ("opened", ["openidle", "opendefault", "openloop", "openstay"]),
        ("closed", ["closeidle", "closedefault"]),

        ("idle", ["idle", "default", "stand", "wait", "waiting", "stop", "basic", "normal", "ready", "front"]),
        ("wrong", ["wrong", "fail", "sad", "bad", "error", "mistake", "refusal", "worry", "sorry", "angry", "no"]),
        ("clear", ["clear", "clap", "happy", "finish", "complete", "cheer", "candy", "gift", "end", "exciting"]),
        ("correct", ["correct", "success", "good", "nice", "yes", "right", "sucess", "nod", "again", "change"]),
        ("dance", ["dance", "party", "sidekick"]),
        ("run", ["run"]),
        ("move", ["move", "go", "drive", "roll", "forward"]),
        ("walk", ["walk", "move", "go", "drive", "roll", "forward", "run", "inside", "outside", "side", "left"]),
        ("appear", ["appear", "arrive", "show", "pop", "in", "arrival", "on"]),
        ("disappear", ["disappear", "exit", "hide", "vanish", "explode", "burst", "out", "leave", "outro", "fadeout", "off"]),
        ("talk", ["talk", "speak", "say", "call", "sing", "bark"]),
        ("smile", ["smile", "laugh", "blink", "wink"]),
        ("touch", ["touch", "reaction", "click", "tap", "press", "action", "select", "animation", "beat", "init", "water", "play"]),
        ("open", ["open"]),
        ("close", ["close"]),
        ("push", ["push", "pull", "hammer", "shovel", "dig", "lever", "attack", "beam", "shot", "drawing"]),
        ("carry", ["carry"]),
        ("hold", ["hold", "grab", "drag", "collect", "package", "picking", "gun"]),
        ("throw", ["throw", "drop", "eruption"]),
        ("turn", ["turn", "spin", "rotate"]),
        ("greeting", ["greeting", "hello", "bye", "wave", "hifive", "intro", "hi", "greething", "start"]),
        ("surprise", ["surprise", "suprise", "surprised", "oh", "cake", "rain", "snow", "shock", "panic", "damage", "wet"]),
        ("curious", ["curious", "look", "think", "question", "find", "curiosity", "scope", "around", "smell", "nervous", "scan", "point"]),
        ("eat", ["eat", "bite", "drink", "carrot", "mouth", "tooth"]),
        ("jump", ["jump", "hop", "stamping", "bounce", "up", "stamp", "leap", "takeoff"]),
        ("land", ["land", "fall", "down", "parachute", "sink", "diving"]),
        ("sit", ["sit", "train", "bording", "boarding", "ride"]),
        ("sleep", ["sleep", "yawn", "yawm"]),
        ("fly", ["fly", "float", "rocket"]),
        ("swim", ["swim"]),
        ("outline", ["outline", "stroke", "line", "highlight"]),
        // Who has no legs goes in its own way.
        ("swim", ["walk", "run", "move", "go"]),
        ("fly", ["walk", "run", "move", "go"]),
        // Last, since a word can hide in another one: "hang" in "change".
        ("kick", ["kick"]),
        ("roar", ["roar"]),
        ("climb", ["climb"]),
        ("slide", ["slide"]),
        ("magic", ["magic"]),
        ("watch", ["watch"]),
        ("shiver", ["shiver"]),
        ("hang", ["hang"]),
        ("swing", ["swing"]),
        ("tug", ["tug"]),
        ("shout", ["shout"]),
        ("stagger", ["stagger"]),
        ("brush", ["brush"]),
        ("talk", ["roar", "shout"]),
    ];

    /// <summary>
    /// The nearest animation that the figure has, or null. Of several words the last one counts: after "correct_idle" it rests.
    /// Who can't do what is meant moves a little all the same.
    /// </summary>
    public static Movement? Find(SkeletonData figure, string name)
    {
        var words = Words(name);
        var whole = string.Concat(words);
        foreach (var word in (string[])[whole, .. words.Reverse().OrderBy(static word => Array.IndexOf(s_asides, word))])
        {
            if (figure.FindAnimation(word) is { } one)
                return one;
            foreach (var (animation, family) in s_families)
                if (family.Contains(word) && figure.FindAnimation(animation) is { } kin)
                    return kin;
        }
        foreach (var (animation, family) in s_families)
            if (family.Any(member => member.Length > 3 && whole.Contains(member, StringComparison.Ordinal)) && figure.FindAnimation(animation) is { } near)
                return near;
        return words.Any(static word => s_families.Any(family => family.Words.Contains(word))) ? figure.FindAnimation("touch") : null;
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

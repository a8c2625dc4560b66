using System.Text.RegularExpressions;

namespace Tovana.Desktop;

/// <summary>How a line is meant, for whoever records it.</summary>
internal enum Tone
{
    Plain,
    Task,
    Question,
    Praise,
    Comfort,
    Surprise,
    Whisper,
}

/// <summary>Reads the tone of a line from its words, its key, and what somebody does who says it.</summary>
internal static partial class Tones
{
    public static Tone Of(string text, string hint) => text switch
    {
        _ when Hush().IsMatch(text) || hint.Contains("whisper", StringComparison.OrdinalIgnoreCase) => Tone.Whisper,
        _ when hint.Contains("surprise", StringComparison.OrdinalIgnoreCase) => Tone.Surprise,
        _ when HintsAtComfort().IsMatch(hint) => Tone.Comfort,
        _ when Applause().IsMatch(text) || HintsAtPraise().IsMatch(hint) => Tone.Praise,
        _ when Wish().IsMatch(text) => Tone.Task,
        _ when text.Contains('?') || text.Contains('？') => Tone.Question,
        _ when Cry().IsMatch(text) => Tone.Surprise,
        _ => Tone.Plain,
    };

    [GeneratedRegex(@"^(sh+|psst)\b", RegexOptions.IgnoreCase)]
    private static partial Regex Hush();

    [GeneratedRegex(@"^(well done|great|good job|very good|wonderful|super|bravo|hooray|hurray|perfect|excellent|fantastic|right|that's right|yes|you did it|you made it)\b", RegexOptions.IgnoreCase)]
    private static partial Regex Applause();

    [GeneratedRegex("goodjob|praise|correct|welldone", RegexOptions.IgnoreCase)]
    private static partial Regex HintsAtPraise();

    /// <summary>After a wrong answer: never a scolding.</summary>
    [GeneratedRegex("fail|wrong|incorrect|mistake", RegexOptions.IgnoreCase)]
    private static partial Regex HintsAtComfort();

    /// <summary>A sentence that begins with what a child shall do.</summary>
    [GeneratedRegex(@"(^|[.!?] )((now|then|and|so|first|please|come on),? )*(add|bring|build|carry|catch|choose|click|close|colou?r|compare|connect|copy|count|cut|draw|drag|drop|feed|fill|find|fold|follow|get|give|go|guess|help|hold|join|keep|knock|let's|lift|line|listen|look (for|at|closely)|make|mark|match|measure|mix|move|open|paint|pick|place|point|pour|press|pull|push|put|read|remember|repeat|roll|say|send|show|sing|slide|sort|start|stop|swap|take|tap|tell|throw|tilt|touch|trace|try|turn|wake|wash|watch|write)\b", RegexOptions.IgnoreCase)]
    private static partial Regex Wish();

    [GeneratedRegex(@"^(o+h+|wo+w|whoa|a+h+|oops|look|hey|uh-oh|yippee|yay)\b", RegexOptions.IgnoreCase)]
    private static partial Regex Cry();
}

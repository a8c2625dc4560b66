using System.Text.RegularExpressions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;

namespace Tovana.SchoolDebug.Robot;

/// <summary>Words that no kindergarten teacher would say so, and what she says. The guide to making a lecture lists them, too.</summary>
internal static class Wording
{
    private static readonly (Regex Said, string Better)[] s_words =
    [
        Instead("another (color|shape|pattern|number|size)", "a different ..."),
        Instead("what do (I|we) (do|say|tell|ask|give|try)", "what should I ..."),
        Instead("(?<=^|[.!?] )I (eat|play|draw|paint|run|hide|wait|bring)", "I'll ..., or I'm ...ing"),
        Instead("(?<=^|[.!?] )we (eat|play|draw|paint|run|hide|wait|bring)", "we'll ..., or we're ...ing"),
        Instead("on (the|this|that) (photo|picture|meadow)", "in the ..."),
        Instead("below the (tree|bench|table|bed|chair)", "under the ..."),
        Instead("of which [^?]* are there the", "which ... are there the most of"),
        Instead("how (does|do|did) (this|that|it|he|she|they|the)( [a-z]+){0,2} look(?! (after|at|for))", "what does it look like"),
        Instead("shall (I|it|he|she|they)", "should ..."),
        Instead("(?<!\\b(here|there|of|before|after|above|below|beside) |\\b(how|what|where|who) [^.!?,]*)(I am|(he|she|it|that) is|(we|you|they) are)(?= [a-z])", "I'm, it's, they're ..."),
        Instead("tap(?! (him|her) on)", "touch"),
        Instead("touch the words", "touch the bubble that fits"),
        Instead("glad", "happy"),
        Instead("afraid", "scared"),
        Instead("hihi", "hee hee"),
        Instead("airplanes?", "plane"),
        Instead("chipmunks?", "squirrel"),
        Instead("(which|who) comes (then|now)", "what comes next, or who's next"),
        Instead("make (a|an|the) [a-z]+ of", "make ... out of"),
        Instead("that's beside the", "you missed the ..."),
        Instead("are there together", "are there altogether"),
        Instead("(Vezo|Veziz|Zerodavi|Komi|Ziri|Vuda)[^.!?,]* (he|him|his)", "she, her"),
        Instead("(Vezez|Dozo|Dodu|Rudov|Vovev|Zoder)[^.!?,]* (she|her)", "he, him, his"),
        Instead("Bimo[^.!?,]* (he|him|his|she|her)", "Bimo"),
    ];

    /// <summary>What could be said better in a lecture.</summary>
    public static IEnumerable<string> RemarksOn(SoundSheet sounds) =>
        from line in sounds.Speech
        from word in s_words.Concat(AmericanEnglish.Words)
        let said = word.Said.Match(line.Text)
        where said.Success
        select $"\"{line.Text}\" Not \"{said.Value}\", but \"{word.Better}\".";

    internal static (Regex Said, string Better) Instead(string said, string better) => (new($@"\b{said}\b", RegexOptions.IgnoreCase), better);
}

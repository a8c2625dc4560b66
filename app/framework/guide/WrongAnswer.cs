using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Says in a short sentence why an answer was wrong: which number the child has chosen, and which one is asked for, if that is no secret.
/// It says so in another way each time.
/// </summary>
internal sealed class WrongAnswer
{
    private static readonly string[] s_open = ["That's {0}. Try another one!", "Hmm, {0}? Have another look!", "This one is {0}. Which one could it be?"];
    private static readonly string[] s_told = ["That's {0}. We need {1}.", "{0}? We are looking for {1}.", "This one is {0}. Which one is {1}?"];
    private static readonly string[] s_placed = ["That's {0}. This place is for {1}.", "{0}? Here we need {1}."];
    private static readonly string[] s_misplaced = ["That doesn't go here. Where does it belong?", "Hmm, it doesn't fit here.", "This isn't its place. Try another one!"];

    private int _said;

    /// <summary>The sentence; empty where nothing can be told.</summary>
    /// <param name="task">What the child was asked. A number that was named there is no secret.</param>
    public string Explain(Choice choice, string task)
    {
        var chosen = choice.Numbers.Length is 1 or 2 ? string.Join(" and ", choice.Numbers.Select(NumberWords.Of)) : "";
        var wanted = choice.Wanted is { } number ? NumberWords.Of(number) : "";
        var isKnown = chosen.Length > 0 && chosen != wanted;
        if (choice.IsPlaced)
            return isKnown && wanted.Length > 0 ? Say(s_placed, chosen, wanted) : Say(s_misplaced);
        return !isKnown ? "" : Names(task, wanted) ? Say(s_told, chosen, wanted) : Say(s_open, chosen);
    }

    private static bool Names(string task, string number) =>
        task.ToLowerInvariant().Split([' ', ',', '.', '!', '?', ':'], StringSplitOptions.RemoveEmptyEntries).Contains(number);

    private string Say(string[] ways, params string[] numbers)
    {
        var sentence = string.Format(null, ways[_said++ % ways.Length], numbers);
        return char.ToUpperInvariant(sentence[0]) + sentence[1..];
    }
}

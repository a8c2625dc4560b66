using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Says in a short sentence why an answer was wrong: which number the child has chosen, and which one is asked for, if that is no secret.
/// It says so in another way each time.
/// </summary>
internal sealed class WrongAnswer
{
    private static readonly string[] s_open = ["That's {0}. Try another one!", "Hmm, {0}? Try once more!", "This one is {0}. Which one could it be?"];
    private static readonly string[] s_ofTwo = ["That's {0}. Try the other one!", "Hmm, {0}? Look at both once more!", "This one is {0}. What about the other one?"];
    private static readonly string[] s_told = ["That's {0}. We need {1}.", "{0}? We are looking for {1}.", "This one is {0}. Which one is {1}?"];
    private static readonly string[] s_misplaced = ["That doesn't go here. Where does it belong?", "Hmm, it belongs somewhere else.", "This isn't its place. Try another one!"];
    private static readonly string[] s_unfitting = ["Hmm, this one doesn't fit here.", "Not this one. Which one belongs here?", "That doesn't belong here. Try another one!"];

    private int _said;

    /// <summary>The sentence; empty where nothing can be told.</summary>
    /// <param name="choice">What the child has chosen.</param>
    /// <param name="task">What the child was asked. A number that was named there is no secret.</param>
    /// <param name="asked">The sum that the child solves, if it does: "5 + 3 = ?".</param>
    public string Explain(Choice choice, string task, string asked)
    {
        if (choice.Numbers is [var answer] && WrongSum.Tell(choice.Sum.Length > 0 ? choice.Sum : asked, answer) is { } sum)
            return sum;
        var chosen = choice.Numbers.Length is 1 or 2 ? string.Join(" and ", choice.Numbers.Select(NumberWords.Of)) : "";
        var wanted = choice.Wanted is { } number ? NumberWords.Of(number) : "";
        if (chosen.Length > 0 && chosen != wanted)
        {
            if (wanted.Length > 0 && Names(task, wanted))
                return Say(s_told, chosen, wanted);
            if (!choice.BelongsElsewhere)
                return Say(choice.IsOneOfTwo ? s_ofTwo : s_open, chosen);
        }
        return !choice.IsPlaced ? "" : Say(choice.BelongsElsewhere ? s_misplaced : s_unfitting);
    }

    /// <summary>
    /// Whether the task asks for this very number. "Which one" names none; who asks how many there are only tells what is given, and so does who asks
    /// for two numbers that make another one.
    /// </summary>
    private static bool Names(string task, string number)
    {
        var words = task.ToLowerInvariant().Split([' ', ',', '.', '!', '?', ':'], StringSplitOptions.RemoveEmptyEntries);
        var pairs = words.Zip(words.Skip(1)).ToArray();
        if (pairs.Contains(("how", "many")))
            return false;
        if (words.Any(IsMaking))
            return pairs.Any(pair => IsMaking(pair.First) && pair.Second == number);
        return number == NumberWords.Of(1) ? pairs.Contains(("number", number)) : words.Contains(number);
    }

    private static bool IsMaking(string word) => word is "make" or "makes";

    private string Say(string[] ways, params string[] numbers)
    {
        var sentence = string.Format(null, ways[_said++ % ways.Length], numbers);
        return char.ToUpperInvariant(sentence[0]) + sentence[1..];
    }
}

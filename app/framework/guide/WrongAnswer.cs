using Tovana.Common.Extensions;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Says in a short sentence why an answer was wrong: what is true of the number that the child has chosen, and which one is asked for, if that is
/// no secret. It says so in another way each time.
/// </summary>
internal sealed class WrongAnswer
{
    private static readonly string[] s_open = ["That's {0}. Try another one!", "Hmm, {0}? Try once more!", "This one is {0}. Which one could it be?"];
    private static readonly string[] s_told = ["That's {0}. We need {1}.", "{0}? We're looking for {1}.", "This one is {0}. Which one is {1}?"];
    private static readonly string[] s_six = ["That's a nine. A six has its circle at the bottom!", "Look where the circle is! In a six, it's at the bottom."];
    private static readonly string[] s_nine = ["That's a six. A nine has its circle at the top!", "Look where the circle is! In a nine, it's at the top."];
    private static readonly string[] s_misplaced = ["That doesn't go here. Where does it belong?", "Hmm, it belongs somewhere else.", "This isn't its place. Try another place!"];
    private static readonly string[] s_unfitting = ["Hmm, this one doesn't fit here.", "Not this one. Which one belongs here?", "That doesn't belong here. Try another one!"];

    // Where the same one is taken for it again: what to look at.
    private static readonly string[] s_counted = ["Count them one by one! We need {1}."];
    private static readonly string[] s_same = ["Look at both numbers! They have to look the same."];
    private static readonly string[] s_start = ["Look, {1} starts with {3}!"], s_end = ["Look, {1} ends with {4}!"];

    // How the numbers from one to ten are written.
    private static readonly string[][] s_shapes =
    [
        ["A one is just one tall line."],
        ["A two is round at the top, and flat at the bottom."],
        ["A three has two round bumps."],
        ["A four has three straight lines."],
        ["A five is flat at the top, and round at the bottom."],
        ["A six has its circle at the bottom."],
        ["A seven has a flat top, and one long leg."],
        ["An eight has two circles, one on top of the other."],
        ["A nine has its circle at the top."],
        ["First a one, and then a zero: that's a ten!"],
    ];

    // Where its digits are those of the right one, which may be no secret.
    private static readonly string[] s_turned = ["That's {0}. The tens come first!", "The number in front tells how many tens. In {0}, that's {5}!"];
    private static readonly string[] s_turnedSeen = ["That's {0}. Look, {1} starts with {3}!", "{0}? We need the {3} first!"];

    // Where something is counted.
    private static readonly string[] s_tooMany = ["{0} is too many. Count again!", "There are fewer than {0}. Count each one only once!"];
    private static readonly string[] s_tooFew = ["{0} isn't enough. Count again!", "There are more than {0}. Don't leave any out when you count!"];

    // Where it is measured.
    private static readonly string[] s_tooLong = ["{0} is too long. Read the ruler again!"], s_tooShort = ["{0} is too short. Read the ruler again!"];
    private static readonly string[] s_tooMuch = ["{0} is too much. Read the marks again!"], s_tooLittle = ["{0} is too little. Read the marks again!"];

    // Where there are only two of them, the other one is no secret.
    private static readonly string[] s_more = ["{0} is more than {1}. Look for fewer!", "We need fewer. When we count, {1} comes before {0}!"];
    private static readonly string[] s_less = ["{0} is less than {1}. Look for more!", "We need more. When we count, {1} comes after {0}!"];
    private static readonly string[] s_bigger = ["{0} is bigger than {1}. Look for the smaller number!", "We need the smaller number. When we count, {1} comes before {0}!"];
    private static readonly string[] s_smaller = ["{0} is smaller than {1}. Look for the bigger number!", "We need the bigger number. When we count, {1} comes after {0}!"];

    // Where a group of things is chosen, or a number.
    private static readonly string[] s_tooLargeGroup = ["{0} is too many. Look for fewer!", "Count them! We need fewer than {0}."];
    private static readonly string[] s_tooSmallGroup = ["{0} isn't enough. Look for more!", "Count them! We need more than {0}."];
    private static readonly string[] s_tooBig = ["{0} is too big. Try a smaller number!", "We need a smaller number. When we count, it comes earlier than {0}!"];
    private static readonly string[] s_tooSmall = ["{0} is too small. Try a bigger number!", "We need a bigger number. When we count, it comes later than {0}!"];

    // Where one number comes after the other.
    private static readonly string[] s_next = ["Hmm, {0}? What comes after {2}?", "Start at {2}, and count one more!"];
    private static readonly string[] s_isThere = ["{0} is there already. And the next one?", "Start at {2}, and count one more!"];
    private static readonly string[] s_isThereDown = ["{0} is there already. What is one less?", "Say {2}, and then count back one!"];
    private static readonly string[] s_nextDown = ["Hmm, {0}? Count back one from {2}!", "Say {2}, and then count back one!"];

    private (string Task, int Number)? _right;
    private int _said;

    /// <summary>The mistakes whose reason was told, and not yet how to find out.</summary>
    private readonly HashSet<string> _told = [];

    /// <summary>Remembers a right answer: whoever goes on with the same task may count on from it.</summary>
    public void Remember(Choice? right, string task) => _right = right is { Numbers: [var number] } ? (task, number) : null;

    /// <summary>The sentence; empty where nothing can be told.</summary>
    /// <param name="choice">What the child has chosen.</param>
    /// <param name="task">What the child was asked. A number that was named there is no secret.</param>
    /// <param name="asked">The sum that the child solves, if it does: "5 + 3 = ?".</param>
    public string Explain(Choice choice, string task, string asked)
    {
        if (choice is { IsTurnedRound: true, Wanted: { } turned })
        {
            string[] digits = [.. $"{turned}".Select(static digit => $"the {NumberWords.Of(digit - '0')}")];
            var order = $"Almost! First {string.Join(", then ", digits)}.";
            return _told.ExIsSecondTime(order) ? $"Look, {digits[0]} goes on the left!" : order;
        }
        if (choice is { IsWritten: true, Numbers: [var written], Wanted: { } counted } && IsAsSaid(written, counted))
        {
            var digits = $"{counted}".Select(static digit => $"{(digit == '8' ? "an" : "a")} {NumberWords.Of(digit - '0')}");
            var name = NumberWords.Of(counted);
            var shorter = $"Almost! {char.ToUpperInvariant(name[0])}{name[1..]} is just {string.Join(" and ", digits)}.";
            return _told.ExIsSecondTime(shorter) && !$"{counted}".Contains('0') ? $"Look, there's no zero in {name}!" : shorter;
        }
        var question = new Question(task);
        if (IsTurned(choice) && question is { ComparesNumbers: false, ComparesAmounts: false } && !question.Names(choice.Wanted!.Value))
            return Say(s_turned, choice);
        choice = choice with { Before = choice.Before ?? (!choice.IsGroup && _right is { } last && last.Task == task ? last.Number : null) };
        var solved = choice.Sum.Length > 0 ? choice.Sum : asked;
        // Whoever gives the same answer once more can't find it by the reason alone, nor does "less than that" help whoever tries the next number.
        if (choice.Numbers is [var answer] && WrongSum.Tell(solved, answer) is { } sum)
            return _told.ExIsSecondTime(solved.EndsWith("= ?", StringComparison.Ordinal) ? solved : sum) && CountingHint.For(solved) is { } way ? way : sum;
        if (choice.Numbers.Length is 1 or 2 && !choice.Numbers.SequenceEqual([choice.Wanted ?? -1]))
        {
            if (choice.Wanted is { } wanted && question.Names(wanted))
                return Say(choice switch
                {
                    { IsInDigits: true, Numbers: [9], Wanted: 6 } => s_six,
                    { IsInDigits: true, Numbers: [6], Wanted: 9 } => s_nine,
                    _ when IsTurned(choice) => s_turnedSeen,
                    _ when LookAt(choice, question) is { } way && _told.ExIsSecondTime($"{choice.Numbers[0]} for {wanted}") => way,
                    // Who writes has none to choose from.
                    { IsWritten: true } => s_told[..2],
                    _ => s_told,
                }, choice);
            if (!choice.BelongsElsewhere)
                return Say(choice is { Numbers: [var number], Wanted: { } right } ? Compare(number, right, choice, question) : s_open, choice);
        }
        return !choice.IsPlaced ? "" : Say(choice.BelongsElsewhere ? s_misplaced : s_unfitting, choice);
    }

    /// <summary>Whether the child has read 42 for twenty-four.</summary>
    private static bool IsTurned(Choice choice) =>
        choice is { IsInDigits: true, Numbers: [> 9 and < 100 and var chosen], Wanted: > 9 and var wanted } && chosen != wanted && wanted == (chosen % 10 * 10) + (chosen / 10);

    /// <summary>Whether the child has counted right, and written sixteen as ten and six: 106.</summary>
    private static bool IsAsSaid(int written, int wanted) =>
        Array.Exists([10, 100], unit => wanted > unit && wanted % unit > 0 && $"{written}" == $"{wanted - (wanted % unit)}{wanted % unit}");

    private static string[]? LookAt(Choice choice, Question question) => choice switch
    {
        { Numbers: not [_] } => null,
        { IsGroup: true } or { IsInDots: true } => s_counted,
        { IsInDigits: true, Numbers: [> 9 and < 100 and var chosen], Wanted: > 9 and < 100 and var wanted } => chosen / 10 == wanted / 10 ? s_end : s_start,
        { IsInDigits: true } when question.IsForSame => s_same,
        { IsWritten: true, Wanted: > 0 and <= 10 and var number } => s_shapes[number - 1],
        _ => null,
    };

    private static string[] Compare(int chosen, int wanted, Choice choice, Question question)
    {
        var (more, less) = question switch
        {
            { IsForLength: true } => (s_tooLong, s_tooShort),
            { IsForVolume: true } => (s_tooMuch, s_tooLittle),
            { IsForCount: true } => (s_tooMany, s_tooFew),
            { ComparesAmounts: true } when choice.IsOneOfTwo => (s_more, s_less),
            { ComparesNumbers: true } when choice.IsOneOfTwo => (s_bigger, s_smaller),
            _ when choice.Before == chosen && Math.Abs(chosen - wanted) == 1 => (s_isThereDown, s_isThere),
            _ when choice.Before is { } before && Math.Abs(before - wanted) == 1 => before < wanted ? (s_next, s_next) : (s_nextDown, s_nextDown),
            _ when choice.IsGroup => (s_tooLargeGroup, s_tooSmallGroup),
            _ => (s_tooBig, s_tooSmall),
        };
        return chosen > wanted ? more : less;
    }

    /// <param name="ways">Sentences that take turns. Their gaps: what was chosen (0), what is wanted (1) and what came before it (2), the tens (3) and ones (4) of the wanted number, and the tens of the chosen one (5).</param>
    private string Say(string[] ways, Choice choice)
    {
        var sentence = string.Format(null, ways[_said++ % ways.Length], string.Join(" and ", choice.Numbers.Select(NumberWords.Of)),
            Words(choice.Wanted), Words(choice.Before), Words(choice.Wanted / 10), Words(choice.Wanted % 10), Words(choice.Numbers.FirstOrDefault() / 10));
        return char.ToUpperInvariant(sentence[0]) + sentence[1..];

        static string Words(int? number) => number is { } known ? NumberWords.Of(known) : "";
    }
}

namespace Tovana.Modules.Common.Fennik;

/// <content>
/// Sums of a kind, picked by chance. None comes twice in a game unless all have been asked; what is picked joins those that were.
/// </content>
public static partial class Staticfunction_Fennik
{
    /// <summary>In which order the numbers of a sum stand.</summary>
    public enum ResultType
    {
        Type1 = 0,
        Type2 = 1,
        Type3 = 2,
        Random = 3,
    }

    private static readonly int[] s_tens = [10, 20, 30, 40, 50, 60, 70, 80, 90];

    /// <summary>Two different numbers from 5 to 9: the larger one first, the smaller one first, or the larger one first without a 9.</summary>
    public static MathQuestion PlusMathType_1(ICollection<MathQuestion> asked, ResultType type) => Ask(asked, Of(type, 2) switch
    {
        ResultType.Type2 => Pairs(5, 8, static low => (low + 1, 9)),
        ResultType.Type3 => Pairs(6, 8, static high => (5, high - 1)),
        _ => Pairs(6, 9, static high => (5, high - 1)),
    });

    /// <summary>Three numbers that make ten: falling, rising, or the middle one first.</summary>
    public static MathQuestion PlusMathType_2(ICollection<MathQuestion> asked, ResultType type)
    {
        var order = Of(type, 3);
        return Ask(asked, from small in Numbers(1, 3)
                          from middle in Numbers(small, (10 - small) / 2)
                          let large = 10 - small - middle
                          select order switch
                          {
                              ResultType.Type2 => new MathQuestion(small, middle, large),
                              ResultType.Type3 => new MathQuestion(middle, large, small),
                              _ => new MathQuestion(large, middle, small),
                          });
    }

    /// <summary>Two numbers that make ten, and a third one. In the second kind each partner comes once before one comes again.</summary>
    public static MathQuestion PlusMathType_3(ICollection<MathQuestion> asked, ResultType type)
    {
        var order = Of(type, 3);
        var possible = (from apart in Numbers(1, 4)
                        from third in Numbers(1, 9)
                        select order == ResultType.Type3 ? new MathQuestion(5 - apart, 5 + apart, third) : new MathQuestion(5 + apart, 5 - apart, third)).ToList();
        var fresh = order == ResultType.Type2 ? possible.FindAll(question => asked.All(other => other.Second != question.Second)) : [];
        return Ask(asked, fresh.Count > 0 ? fresh : possible);
    }

    /// <summary>Two numbers whose sum is at most nine.</summary>
    public static MathQuestion PlusMathType_2_1(ICollection<MathQuestion> asked, ResultType type) =>
        Ask(asked, InOrder(Pairs(2, 8, static first => (1, Math.Max(1, 8 - first))), Of(type, 2)));

    /// <summary>Three numbers whose sum is at most nine.</summary>
    public static MathQuestion PlusMathType_2_2(ICollection<MathQuestion> asked) => Ask(asked,
        from first in Numbers(1, 7)
        from second in Numbers(1, Math.Max(1, 7 - first))
        where first + (2 * second) < 10
        from third in Numbers(1, Math.Max(1, 8 - first - second))
        select new MathQuestion(first, second, third));

    /// <summary>Ten and something.</summary>
    public static MathQuestion PlusMathType_2_3(ICollection<MathQuestion> asked) => Ask(asked, Pairs(10, 10, static _ => (1, 9)));

    /// <summary>Tens and ones, ones and tens, or a two-digit number and ones that fit beside its own.</summary>
    public static MathQuestion PlusMathType_2_4(ICollection<MathQuestion> asked, ResultType type) => Ask(asked, Of(type, 2) switch
    {
        ResultType.Type3 => Pairs(11, 98, static first => (1, Math.Min(8, 9 - (first % 10)))).Where(static question => question.First % 10 != 0),
        var order => InOrder(from ten in s_tens from one in Numbers(1, 8) select new MathQuestion(ten, one), order),
    });

    /// <summary>Tens and tens, up to 80, and 80 and 10.</summary>
    public static MathQuestion PlusMathType_2_5(ICollection<MathQuestion> asked) =>
        Ask(asked, from first in s_tens where first <= 80 from second in s_tens where second <= Math.Max(10, 80 - first) select new MathQuestion(first, second));

    /// <summary>Tens and a two-digit number.</summary>
    public static MathQuestion PlusMathType_2_6(ICollection<MathQuestion> asked, ResultType type) =>
        Ask(asked, InOrder(from ten in s_tens from other in Numbers(11, 99 - ten) select new MathQuestion(ten, other), Of(type, 2)));

    /// <summary>Two different two-digit numbers whose ones make less than ten.</summary>
    public static MathQuestion PlusMathType_2_7(ICollection<MathQuestion> asked) => Ask(asked, Pairs(21, 88, static first => (11, 99 - first))
        .Where(static question => question.First != question.Second && question.First % 10 is > 0 and < 9 && question.Second % 10 > 0 && (question.First % 10) + (question.Second % 10) <= 9));

    /// <summary>Two numbers up to nine that make ten or more.</summary>
    public static MathQuestion PlusMathType_Quiz(ICollection<MathQuestion> asked) =>
        AskEvenly(asked, Pairs(1, 9, static first => (10 - first, 9)), static question => question.First + question.Second);

    /// <summary>Mostly from 11 to 18 down over the ten, sometimes from 20.</summary>
    public static MathQuestion MinusMathType_Quiz(ICollection<MathQuestion> asked) =>
        Game.Current.Random.Range(0, 4) == 0 ? MinusMathType_1_2(asked) : AskEvenly(asked, Pairs(11, 18, static first => ((first % 10) + 1, 9)), static question => question.First);

    /// <summary>Ten without something.</summary>
    public static MathQuestion MinusMathType_1_1(ICollection<MathQuestion> asked) => Ask(asked, Pairs(10, 10, static _ => (1, 9)));

    /// <summary>Twenty without something.</summary>
    public static MathQuestion MinusMathType_1_2(ICollection<MathQuestion> asked) => Ask(asked, Pairs(20, 20, static _ => (1, 9)));

    /// <summary>From 12 to 18 down over the ten.</summary>
    public static MathQuestion MinusMathType_1_3(ICollection<MathQuestion> asked) => Ask(asked, Pairs(12, 18, static first => ((first % 10) + 1, 9)));

    /// <summary>Up to nine.</summary>
    public static MathQuestion MinusMathType_1(ICollection<MathQuestion> asked) => Ask(asked, Pairs(2, 9, static first => (1, first - 1)));

    /// <summary>Twice something from a number up to nine, and something is left.</summary>
    public static MathQuestion MinusMathType_2(ICollection<MathQuestion> asked) => Ask(asked,
        from first in Numbers(6, 9)
        from second in Numbers(2, first - 2)
        from third in Numbers(1, first - second - 1)
        select new MathQuestion(first, second, third));

    /// <summary>From 12 to 19 without touching the ten.</summary>
    public static MathQuestion MinusMathType_3(ICollection<MathQuestion> asked) => Ask(asked, Pairs(12, 19, static first => (1, (first % 10) - 1)));

    /// <summary>Ones from a two-digit number, without touching its tens.</summary>
    public static MathQuestion MinusMathType_4(ICollection<MathQuestion> asked) => Ask(asked, Pairs(21, 99, static first => (1, first % 10 == 0 ? 0 : Math.Max(1, (first % 10) - 1))));

    /// <summary>Tens from tens.</summary>
    public static MathQuestion MinusMathType_5(ICollection<MathQuestion> asked) =>
        Ask(asked, from first in s_tens from second in s_tens where second < first select new MathQuestion(first, second));

    /// <summary>Tens from a two-digit number, at least one of which is left.</summary>
    public static MathQuestion MinusMathType_6(ICollection<MathQuestion> asked) =>
        Ask(asked, from first in Numbers(21, 99) where first % 10 > 0 from second in s_tens where second <= first - 10 select new MathQuestion(first, second));

    /// <summary>A two-digit number from another one, without touching its tens.</summary>
    public static MathQuestion MinusMathType_7(ICollection<MathQuestion> asked) => Ask(asked,
        Pairs(22, 99, static first => (11, first - 11)).Where(static question => question.Second % 10 > 0 && question.Second % 10 < question.First % 10));

    private static ResultType Of(ResultType type, int orders) => type == ResultType.Random ? (ResultType)Game.Current.Random.Range(0, orders) : type;

    private static IEnumerable<int> Numbers(int lowest, int highest) => Enumerable.Range(lowest, Math.Max(0, highest - lowest + 1));

    private static IEnumerable<MathQuestion> Pairs(int lowest, int highest, Func<int, (int Lowest, int Highest)> seconds) =>
        from first in Numbers(lowest, highest)
        from second in Numbers(seconds(first).Lowest, seconds(first).Highest)
        select new MathQuestion(first, second);

    private static IEnumerable<MathQuestion> InOrder(IEnumerable<MathQuestion> questions, ResultType type) =>
        type == ResultType.Type2 ? questions.Select(static question => new MathQuestion(question.Second, question.First)) : questions;

    /// <summary>One group is as likely as another, however many sums it has.</summary>
    private static MathQuestion AskEvenly(ICollection<MathQuestion> asked, IEnumerable<MathQuestion> possible, Func<MathQuestion, int> group)
    {
        var all = possible.ToList();
        var fresh = all.FindAll(question => !asked.Contains(question));
        return Ask(asked, Game.Current.Random.Pick((fresh.Count > 0 ? fresh : all).GroupBy(group).ToList()));
    }

    private static MathQuestion Ask(ICollection<MathQuestion> asked, IEnumerable<MathQuestion> possible)
    {
        var all = possible.ToList();
        var fresh = all.FindAll(question => !asked.Contains(question));
        var question = Game.Current.Random.Pick(fresh.Count > 0 ? fresh : all);
        asked.Add(question);
        return question;
    }
}

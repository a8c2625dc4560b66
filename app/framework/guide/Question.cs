using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>What the words of a task ask for.</summary>
internal sealed class Question
{
    private static readonly string[] s_amounts = ["more", "most", "fewer", "fewest", "less", "least"], s_sizes = ["bigger", "biggest", "smaller", "smallest"];

    private static readonly string[] s_steps = [.. Enumerable.Range(1, 10).Select(NumberWords.Of)];

    private readonly string[] _words;
    private readonly (string First, string Second)[] _pairs;

    public Question(string task)
    {
        _words = task.ToLowerInvariant().Split([' ', ',', '.', '!', '?', ':'], StringSplitOptions.RemoveEmptyEntries);
        _pairs = [.. _words.Zip(_words.Skip(1))];
    }

    /// <summary>"Take each pot to the piece with the same number."</summary>
    public bool IsForSame => _pairs.Contains(("same", "number"));

    /// <summary>"How many fish are there?"</summary>
    public bool IsForCount => _pairs.Contains(("how", "many"));

    /// <summary>"How many centimeters long is this pencil?"</summary>
    public bool IsForLength => _pairs.Contains(("many", "centimeters"));

    /// <summary>"How many milliliters are in the glass?"</summary>
    public bool IsForVolume => _pairs.Contains(("many", "milliliters"));

    /// <summary>"Which line has more monsters?", but not "Which number is two more?" or "Here are some more fish. How many are there?"</summary>
    public bool ComparesAmounts => !IsForCount && Compares(s_amounts);

    /// <summary>"Which number is bigger?"</summary>
    public bool ComparesNumbers => Compares(s_sizes);

    /// <summary>
    /// Whether it asks for this very number, or for one that is seen. "Which one" names none; who asks how many there are only tells what is given, and so does who asks
    /// for two numbers that make another one.
    /// </summary>
    public bool Names(int number)
    {
        var word = NumberWords.Of(number);
        if (IsForCount || IsForSame)
            return IsForSame;
        if (_words.Any(IsMaking))
            return _pairs.Any(pair => IsMaking(pair.First) && pair.Second == word);
        return number == 1 ? _pairs.Contains(("number", word)) : _words.Index().Any(said => said.Item == word && !IsStep(said.Index));
    }

    /// <summary>"Count on two, and touch that stone!"</summary>
    private bool IsStep(int index) => index > 1 && _words[index - 1] == "on" && _words[index - 2] == "count";

    private static bool IsMaking(string word) => word is "make" or "makes";

    private bool Compares(string[] words) =>
        words.Contains(_words.FirstOrDefault()) || _pairs.Any(pair => words.Contains(pair.Second) && !s_steps.Contains(pair.First));
}

namespace Tovana.Common.Utils.Lecture;

/// <summary>Checks of answers in coding lectures.</summary>
public static class CodingUtils
{
    /// <summary>Whether two or more answers in a row come again at once, so that a loop would say the same.</summary>
    public static bool IsExistRepeatPattern(IReadOnlyList<int> answers)
    {
        for (var length = answers.Count / 2; length > 1; length--)
            for (var start = 0; start + (2 * length) <= answers.Count; start++)
                if (answers.Skip(start).Take(length).SequenceEqual(answers.Skip(start + length).Take(length)))
                    return true;
        return false;
    }
}

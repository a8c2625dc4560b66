using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>Says numbers. The lecture lists those that it needs in <see cref="Scenes.Lecture.Numbers"/>.</summary>
public static class SpokenNumber
{
    /// <summary>The sound key of a number.</summary>
    public static string KeyOf(int number) => $"number {number}";

    /// <summary>Says a number in place of what is being said; gives its length in seconds.</summary>
    public static float Say(int number) => SoundLoader.PlayFromKey(KeyOf(number));

    /// <summary>Prepares numbers that were drawn by chance: when this has ended, they can be said.</summary>
    public static Task Learn(IEnumerable<int> numbers) => SoundLoader.Learn(numbers.Select(static number => (KeyOf(number), Formula.Sentence($"{number}"))));

    /// <summary>When hundreds, tens and ones are heard, in seconds from the number's beginning: 42 is 40, then 2.</summary>
    public static IEnumerable<(int Value, float Start)> Parts(int number)
    {
        var length = SoundLoader.GetAudioClipLengthFromKey(KeyOf(number));
        var (all, said) = (NumberWords.Of(number).Length, 0);
        foreach (var (word, value) in NumberWords.Parts(number))
        {
            yield return (value, length * said / all);
            said += word.Length;
        }
    }
}

using System.Collections;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The keys of sounds that differ only in the number at their end, such as "Clear_1" to "Clear_5", in the order of their numbers.</summary>
public sealed class NumberedKeys(params (int Number, string Key)[] sounds) : IReadOnlyList<string>
{
    public int Count => sounds.Length;

    /// <summary>The first key, the second and so on, wherever their numbers begin.</summary>
    public string this[int index] => sounds[index].Key;

    /// <summary>The key that ends in this number.</summary>
    public string Of(int number)
    {
        var place = Array.FindIndex(sounds, sound => sound.Number == number);
        return place >= 0 ? sounds[place].Key : throw new ArgumentOutOfRangeException(nameof(number), number, $"There is no such sound beside \"{sounds[0].Key}\".");
    }

    public IEnumerator<string> GetEnumerator() => sounds.Select(static sound => sound.Key).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

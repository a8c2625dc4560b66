using System.Collections;

namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>A sequence several times; below 1 for ever. One that is chosen anew each time may now and then be empty.</summary>
public sealed class RepetitiveEnumerator<T>(IEnumerable<T> sequence, int repeatCount = 0) : IEnumerable<T>
{
    /// <summary>After so many in a row nothing will ever come.</summary>
    private const int MostEmptyPasses = 1000;

    public IEnumerator<T> GetEnumerator()
    {
        for (var (pass, empty) = (0, 0); empty < MostEmptyPasses && (repeatCount < 1 || pass < repeatCount); pass++)
        {
            empty++;
            foreach (var item in sequence)
            {
                empty = 0;
                yield return item;
            }
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

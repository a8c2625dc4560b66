using System.Collections;

namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>A sequence several times; below 1 for ever.</summary>
public sealed class RepetitiveEnumerator<T>(IEnumerable<T> sequence, int repeatCount = 0) : IEnumerable<T>
{
    public IEnumerator<T> GetEnumerator()
    {
        for (var (pass, isEmpty) = (0, false); !isEmpty && (repeatCount < 1 || pass < repeatCount); pass++)
        {
            isEmpty = true;
            foreach (var item in sequence)
            {
                isEmpty = false;
                yield return item;
            }
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

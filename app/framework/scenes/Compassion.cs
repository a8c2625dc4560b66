using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Nobody smiles beside tears.</summary>
public static class Compassion
{
    public static bool IsInTrouble(this SkeletonRenderer figure) => figure.Feels() is Mood.Sad or Mood.Crying or Mood.Afraid;

    /// <summary>Lets something happen between two friends. As soon as one of them is in trouble, the other one is sorry.</summary>
    public static async Task Between(this Task happening, SkeletonRenderer one, SkeletonRenderer other, CancellationToken token)
    {
        while (!happening.IsCompleted)
        {
            Care(one, other);
            Care(other, one);
            // Awaited once more, whoever is cut off goes on with nothing.
            await await Task.WhenAny(happening, Wait.NextFrame(token));
        }
        Care(one, other);
        Care(other, one);
        await happening;
    }

    private static void Care(SkeletonRenderer one, SkeletonRenderer other)
    {
        if (one.Feels() == Mood.Calm && other.IsInTrouble())
            one.Feel(Mood.Concerned);
    }
}

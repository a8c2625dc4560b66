namespace Tovana.Common.Utils;

/// <summary>Draws lots.</summary>
public static class RandomUtil
{
    private static GameRandom Random => Game.Current.Random;

    /// <summary>A whole number from 0 up to, but not including, the bound.</summary>
    public static int RandomInt(int max = 10) => Random.Range(0, max);

    public static bool RandomBool() => Random.Chance(0.5f);

    public static int RandomSign() => RandomBool() ? 1 : -1;

    /// <summary>An index, each as likely as its weight says.</summary>
    public static int ChooseWithProbabilities(IReadOnlyList<float> probs)
    {
        var rest = Random.Value * probs.Sum();
        for (var i = 0; i < probs.Count; i++)
        {
            if (rest < probs[i])
                return i;
            rest -= probs[i];
        }
        return probs.Count - 1;
    }
}

using System.Collections;

namespace Tovana.DrissoLab;

/// <summary>Effects, cheers and directions.</summary>
public static class DrissoUtil
{
    /// <summary>Shows a copy of an effect; null when there is none. The copy goes by itself, unless it never ends.</summary>
    public static ParticleSystem? SpawnPlayParticle(ParticleSystem? particleSystem, Vector3 position)
    {
        if (!particleSystem.Alive())
            return null;
        var copy = particleSystem.Copy(null);
        (copy.Node.Position, copy.DestroysNode) = (position, true);
        copy.Node.IsSwitchedOn = true;
        copy.Play();
        return copy;
    }

    /// <summary>The direction from one point to another: degrees from above, against the clock.</summary>
    public static float GetAngle(Vector2 vStart, Vector2 vEnd) => (MathUtils.GetAngle360(vStart, vEnd) + 270) % 360;

    /// <summary>A random number from the first up to the last but one, other than the given one; that one only when there is no other.</summary>
    public static int RandomNewInt(int exept, int minInclucive, int maxExclusive)
    {
        var isWithin = exept >= minInclucive && exept < maxExclusive && maxExclusive - minInclucive > 1;
        var drawn = Game.Current.Random.Range(minInclucive, isWithin ? maxExclusive - 1 : maxExclusive);
        return isWithin && drawn >= exept ? drawn + 1 : drawn;
    }

    /// <summary>Plays sounds in turn on a source for as long as it is there.</summary>
    /// <param name="loopTime">Seconds from one to the next; 0 or less counts from the end of each.</param>
    public static IEnumerator SFXLoop(SoundSource target, float loopTime, params string[] key)
    {
        for (var index = 0; target.IsAlive; index = (index + 1) % key.Length)
        {
            SoundLoader.PlayOneShotAudioSourceFromKey(target, key[index]);
            var seconds = loopTime > 0 ? loopTime : SoundLoader.GetAudioClipLengthFromKey(key[index]) + loopTime;
            yield return seconds > 0 ? Yield.Seconds(seconds) : null;
        }
    }
}

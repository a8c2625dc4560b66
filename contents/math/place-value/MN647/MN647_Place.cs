namespace Tovana.Contents.Math.MN647.Scripts;

/// <summary>The hundreds, the tens or the ones: some jars of a kind, and the box that tells how many they are.</summary>
public sealed class MN647_Place : Component
{
    public PokeJar[] jars = [];

    /// <summary>What the child touches; the digit appears in it.</summary>
    public Node box = null!;
    public Numeral digit = null!;

    /// <summary>Around the box as long as it is the next one.</summary>
    public Node frame = null!;

    /// <summary>What each jar counts.</summary>
    public int value;

    public string guideKey = "", touchKey = "";

    public bool IsRevealed { get; private set; }

    public int Number => value * jars.Length;

    /// <summary>Shows the digit, and lets the things in the jars fly. From now on they can be poked.</summary>
    public void Reveal()
    {
        (IsRevealed, frame.IsSwitchedOn) = (true, false);
        digit.Show(jars.Length);
        SoundLoader.PlaySfxFromKey(touchKey);
        foreach (var jar in jars)
            jar.Poke(jar.Node.Position + new Vector3(Game.Random.Range(-60f, 60f), -90, 0)).Forget();
    }

    public void Poke(PokeJar jar, Vector3 finger)
    {
        SoundLoader.PlaySfxFromKey(touchKey);
        jar.Poke(finger).Forget();
    }
}

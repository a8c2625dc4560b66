namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A stage that tells in the end how its numbers belong together.</summary>
public abstract class ToldStage : StageBase
{
    /// <summary>The seconds between the numbers that swell then; none where they keep step with the words.</summary>
    public float[] beats = [];

    /// <summary>So long one hears the tune of its end before the next stage comes.</summary>
    public float tuneSeconds = 1;

    /// <summary>Whether the lecture ends here without a tune of this stage.</summary>
    public bool endsQuietly;

    /// <summary>The tune with which the stage ends.</summary>
    protected void Ring() => SoundLoader.PlayFromKey(endsQuietly ? "" : Joining_SoundKey.mn509_01_clear_repair);

    protected Task Tell(string result, params IReadOnlyList<Node> told) => beats.Length > 0 ? Task.WhenAll(Say(result), SwellInTurn(told)) : Explain(result, told);

    private async Task SwellInTurn(IReadOnlyList<Node> told)
    {
        foreach (var (i, thing) in told.Index())
        {
            thing.Pulse(1.2f, 1);
            await Pause(i < beats.Length ? beats[i] : 0);
        }
    }
}

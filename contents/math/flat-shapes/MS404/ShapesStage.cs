namespace Tovana.Contents.Math.MS404;

/// <summary>A stage in which the child hears of each shape, and sees confetti at the end.</summary>
public abstract class ShapesStage : AskingStage
{
    /// <param name="last">What the child has just found.</param>
    /// <param name="praise">The key of what is said at the end, if anything.</param>
    protected async Task Celebrate(Form last, string praise)
    {
        var told = Say(MS404_SoundKey.About(last));
        await Pause(1);
        SoundLoader.PlaySfxFromKey(MS404_SoundKey.stageClear);
        Node.Effect(Particles.Confetti, order: 50).PlayOnce();
        await Task.WhenAll(told, Pause(1));
        await Task.WhenAll(Say(praise), Pause(1));
    }
}

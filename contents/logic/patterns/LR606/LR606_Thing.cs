namespace Tovana.Contents.Logic.LR606;

/// <summary>A thing that looks different step by step.</summary>
public sealed class LR606_Thing : LR606_Partner
{
    private const float StepSeconds = 0.45f, SeeSeconds = 0.55f;

    public SpriteRenderer look = null!;

    /// <summary>How it looks after each step.</summary>
    public Sprite[] steps = [];

    public override async Task Take()
    {
        foreach (var step in steps)
        {
            SoundLoader.PlaySfxFromKey(sound);
            look.Sprite = step;
            look.Node.PunchScale(0.12f, StepSeconds);
            await Pause(StepSeconds);
        }
        await Pause(SeeSeconds);
    }

    public override void Refuse()
    {
        base.Refuse();
        Node.PunchTurn(10);
    }
}

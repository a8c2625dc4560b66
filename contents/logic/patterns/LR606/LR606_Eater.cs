namespace Tovana.Contents.Logic.LR606;

/// <summary>Somebody who is hungry, and happy afterwards.</summary>
public sealed class LR606_Eater : LR606_Partner
{
    private const float EatSeconds = 1.2f;

    public SkeletonRenderer figure = null!;

    public override async Task Take()
    {
        SoundLoader.PlaySfxFromKey(sound);
        figure.State.PlayOnce("eat", then: "smile");
        await Pause(EatSeconds);
    }

    public override void Refuse()
    {
        base.Refuse();
        figure.State.PlayOnce("wrong");
    }
}

using Tovana.Contents.Math.MN628.Scripts;

namespace Tovana.Contents.Math.MN628;

/// <summary>The child taps the island with the bigger number, and somebody lands there.</summary>
public sealed class MN628_Stage : StageBase
{
    /// <summary>The left one and the right one.</summary>
    public MN628_Item[] islands = [];

    /// <summary>Floats down under a parachute.</summary>
    public IslandHero player = null!;

    private MN628_Item Answer => islands.First(static island => island.isCorrect);

    protected override async Task Run()
    {
        foreach (var island in islands)
            WhenTapped(island.Node, () => Judge(island));
        if (IsFirstStage)
            await Say(MN628_SoundKey.kr_mn628_na2_01);
        foreach (var island in islands)
        {
            island.star.PopUp();
            await Pause(MathF.Max(0.6f, SpokenNumber.Say(island.number)));
        }
        GiveTask(MN628_SoundKey.kr_mn628_na2_02);
    }

    protected override void OnCreate()
    {
        player.Node.IsSwitchedOn = false;
        foreach (var island in islands)
            island.star.LocalScale = default;
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        SoundLoader.PlayFromKey(MN628_SoundKey.kr_mn628_na2_02);
        await Hint(token);
    }

    private void Judge(MN628_Item item)
    {
        if (item.isCorrect)
        {
            Land().Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MN628_SoundKey.mn628_error2);
        item.Node.ShakePlace(new(30, 10));
        item.star.Pulse(0.85f);
        Interact!.Choose(item.number, Answer.number);
        MissAndHelp();
        // The second time it is told by the tens.
        if (Misses > 1)
            SoundLoader.PlayFromKeyIfNonePlaying(MN628_SoundKey.Smaller.Of(item.number));
    }

    private async Task Land()
    {
        Interact!.CanInteract = false;
        Hit();
        SoundLoader.PlaySfxFromKey(MN628_SoundKey.mn628_answer);
        SoundLoader.PlaySfxFromKey(MN628_SoundKey.mn619_twinkle_6);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(Answer.star.Position);
        // It is told while somebody floats down.
        var told = Explain(MN628_SoundKey.Bigger.Of(Answer.number), Answer.star);
        await player.Parachute(Answer.island.Landing.Position);
        Answer.island.Sink();
        player.Figure.State.PlayOnce("correct");
        await told;
        player.Figure.State.Set(0, "clear", loop: true);
        await Pause(0.8f);
        CompleteStage();
    }
}

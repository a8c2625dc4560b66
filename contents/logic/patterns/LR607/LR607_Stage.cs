namespace Tovana.Contents.Logic.LR607;

/// <summary>Two kinds of clothes take turns on a rail. The child fills the empty hangers.</summary>
public sealed class LR607_Stage : RowStage<LR607_Share>
{
    private const float FarAway = 1150, ComeSeconds = 0.5f, GoSeconds = 1;

    private static readonly string[] s_idle = [LR607_SoundKey.thinking];

    /// <summary>How the row goes, and what the girl says when it is full.</summary>
    public string told = "", clear = "";

    /// <summary>What hangs there already.</summary>
    private Node[] Clothes => [.. row.Things.Except(row.Marks)];

    protected override string InRow => LR607_SoundKey.hanging;

    protected override float ChoicesApart => 0;

    protected override float RestSeconds => ComeSeconds;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (IsFirstStage)
            Array.ForEach(_share.baskets, static basket => basket.IsSwitchedOn = false);
    }

    protected override async Task Appear()
    {
        if (IsFirstStage)
            await WalkIn();
        else
            await Greet();
        await Explain(told, Clothes);
        // Nothing hangs there yet: it is all up to the child.
        if (Clothes.Length == 0)
            Clap();
        Blink(LR607_SoundKey.blankOnOff, [.. row.Marks]).Forget();
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.createButton);
        if (IsFirstStage)
            Array.ForEach(_share.baskets, static basket => RiseFromBelow(basket, ComeSeconds));
        await ShowChoices("");
        Sigh(_share.girl, s_idle).Forget();
    }

    /// <summary>At first they come up with their baskets.</summary>
    protected override void Enter(Node choice)
    {
        if (IsFirstStage)
            RiseFromBelow(choice, ComeSeconds);
        else
            choice.ExFadeActive(true, ComeSeconds);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.fail);
        _share.Act("wrong");
        await Explain(LR607_SoundKey.wrong[Index], Clothes);
    }

    protected override Task Correct(Node choice)
    {
        Hang(choice);
        Clap();
        return Task.CompletedTask;
    }

    protected override async Task StageClear(Node choice)
    {
        Hang(choice);
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.clear);
        _share.Act("clear");
        if (!IsLastStage)
            _share.fx_particle_note.PlayOnce();
        await Say(clear);
        if (IsLastStage)
            return;
        foreach (var piece in choices.Union(row.Things))
            piece.ExFadeActive(false, GoSeconds);
        await Pause(GoSeconds);
    }

    private async Task WalkIn()
    {
        var (girl, place) = (_share.girl, _share.girl.Node.Position);
        girl.Node.Position = place with { X = FarAway };
        await girl.Go(place, Gait.Run, LR607_SoundKey.walk, Visit);
        _share.Act("greeting");
        await Say(LR607_SoundKey.hello);
    }

    private Task Greet()
    {
        _share.Act("greeting");
        return Pause(_share.girl.CallInTurn(Cry.Hello));
    }

    private void Clap()
    {
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.clap);
        _share.Act("clap");
    }

    private void Hang(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR607_SoundKey.succ);
        _share.fx_clear.PlayOnce(PlaceOf(choice));
    }
}

namespace Tovana.Contents.Exp.E0461.Scripts;

/// <summary>Four horses stand before the barn, and want to go out. Each walks off to the side to which the child pushes it.</summary>
public sealed class E0461_Stage04 : StageBase
{
    private const float SecondsToSee = 1, SecondsBetween = 1;

    /// <summary>So often the hand pushes a horse before the child is asked again.</summary>
    private const int Pushes = 2;

    public IReadOnlyList<SweptAnimal> horses = [];

    protected override async Task Run()
    {
        foreach (var horse in horses)
        {
            horse.SetOff += Hit;
            horse.AsksForPush(this, OnNoReactionGuideStart);
        }
        TellAndAsk(Greet, E0461_SoundKey.kr_E0461_bi_05);
        await Wait.Until(() => horses.All(static horse => horse.IsOff), Visit);
        CloseTurn();
        await Say(E0461_SoundKey.HorsesAreOff);
        await Pause(SecondsToSee);
        CompleteStage();
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        ChooseSides();
        return base.OnNoReactionGuideStart(token);
    }

    private async Task Greet()
    {
        await Say(E0461_SoundKey.kr_E0461_ppi_01);
        await Pause(SecondsBetween);
        await Say(E0461_SoundKey.kr_E0461_bi_04);
        await Pause(SecondsBetween);
        ShowStep(Push);
    }

    /// <summary>Until the child does something itself.</summary>
    private async Task Push(CancellationToken token)
    {
        while (true)
        {
            for (var i = 0; i < Pushes; i++)
            {
                ChooseSides();
                await ShowNextMove(token);
                await Wait.Seconds(SecondsBetween, token);
            }
            await RepeatTask(token);
        }
    }

    /// <summary>The hand pushes to one side or the other, by chance.</summary>
    private void ChooseSides()
    {
        foreach (var horse in horses)
            horse.ChooseSide();
    }
}

namespace Tovana.Contents.Math.MM522.Scripts;

/// <summary>One friend tries both pools, in any order: in one the water is shallow, in the other it is deep.</summary>
public sealed class MM522_Stage : AskingStage, IShowsOnCard
{
    private const float SecondsToCompare = 3.5f;

    public MM522_Item character = null!;
    public MM522_Pool low = null!, deep = null!;

    private readonly HashSet<DropPlace> _tried = [];

    Node IShowsOnCard.OnCard => character.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [low.Node.Parent!, deep.Node.Parent!];

    protected override bool KeepsMistakes => false;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var pool in new[] { low, deep })
            pool.Takes = _ => !_tried.Contains(pool);
        character.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM522_SoundKey.mn405_02_touch);
        character.Dropped += Judge;
        character.Settled += () => Try((MM522_Pool)character.Place!).Forget();
        (task, character.isCalled) = (character.call, true);
        TellAndAsk(() => Explain(MM522_SoundKey.kr_mm522_na2_01, low.wave, deep.wave), task);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
        }
        else
            MissAndHelp(MM522_SoundKey.c0462_14_boing, character.figure, drop.Place is null ? MM522_SoundKey.NoWater : MM522_SoundKey.BeenThere);
    }

    private async Task Try(MM522_Pool pool)
    {
        _tried.Add(pool);
        // From here the friend can be carried on.
        character.MoveOn();
        pool.Splash(character.Node);
        character.figure.State.PlayOnce("smile");
        await Pause(0.8f);
        var comment = pool.isDeep ? MM522_SoundKey.kr_mm522_na2_04 : MM522_SoundKey.kr_mm522_na2_03;
        if (_tried.Count < 2)
        {
            (task, character.isCalled) = (MM522_SoundKey.kr_mm522_na2_02, true);
            TellAndAsk(comment, task);
            return;
        }
        await Say(comment);
        await Task.WhenAll(Explain(MM522_SoundKey.kr_mm522_na2_05, low.wave, deep.wave), Pause(SecondsToCompare));
        SoundLoader.PlaySfxFromKey(MM522_SoundKey.mn417_stageclear_2);
        await Pause(2);
        CompleteStage();
    }
}

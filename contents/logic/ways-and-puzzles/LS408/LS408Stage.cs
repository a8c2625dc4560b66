namespace Tovana.Contents.Logic.LS408;

/// <summary>One trick: it breaks the picture, and the child puts it together again.</summary>
public sealed class LS408Stage : UlviPuzzleQnAStage
{
    private const float ChangeSeconds = 0.5f, BounceSeconds = 0.5f, SwingSeconds = 0.45f;

    /// <summary>The keys of the spell, and of the thanks for the whole picture.</summary>
    public string spellKey = "", thanksKey = "";

    public Picture picture = null!;

    private MagicShow Show => (MagicShow)shareData!;

    protected override async Task PostProcessBegin()
    {
        if (IsFirstStage)
        {
            Show.Act("greeting");
            await Say(LS408_SoundKey.ls408_welcome);
        }
        else
        {
            puzzle.Node.ExSetAlpha(0);
            puzzle.Node.ExFadeTo(1, ChangeSeconds);
            SoundLoader.PlayFromKey(LS408_SoundKey.clip_03_fastmove);
            await Pause(1);
        }
        await Say(spellKey);
        Show.Act("throw");
        await Pause(SwingSeconds);
    }

    protected override void OnSmokeAnimation()
    {
        SoundLoader.PlayFromKey(LS408_SoundKey.clip_01_explode);
        SoundLoader.PlayFromKey(LS408_SoundKey.ls408_kr_l_pl_02_04);
        Show.Act("surprise");
    }

    protected override void OnBalloonFadeInStart() => SoundLoader.PlayFromKey(LS408_SoundKey.clip_01_pop);

    protected override void OnInteractionObjectVisible()
    {
        SoundLoader.PlayFromKey(LS408_SoundKey.clip_01_pop);
        Show.PlayCharacterIdleLoop();
    }

    protected override void OnComplete(Node answerObject, Node questionObject, bool all) => SoundLoader.PlayFromKey(LS408_SoundKey.clip_01_click);

    protected override void OnCompleteBlockMoved()
    {
        SoundLoader.PlayFromKey(LS408_SoundKey.ls408_kr_l_pl_04_05);
        SoundLoader.PlayFromKey(LS408_SoundKey.clip_03_success);
        Show.React("clear2").Forget();
    }

    protected override void OnWrong(Node go)
    {
        SoundLoader.PlayFromKey(LS408_SoundKey.clip_03_fail);
        SoundLoader.PlayFromKey(WayHome(go));
        Show.React("wrong").Forget();
    }

    protected override async Task OnCompleteAllBlockMoved()
    {
        SoundLoader.PlayFromKey(LS408_SoundKey.clip_success02);
        Show.Act("clear");
        for (var i = 0; i < 2; i++)
        {
            await Pause(BounceSeconds);
            SoundLoader.PlayFromKey(LS408_SoundKey.clip_02_bounce_01);
        }
        await Say(thanksKey);
        Show.easel.Sprite = new Sprite(picture);
    }
}

namespace Tovana.Contents.Math.MN607;

/// <summary>The fruit seller wants some boxes of ten fruits. The child loads them onto her cart, and they are counted.</summary>
public sealed class MN607_Stage : GameRound<FennikNormalShareData>
{
    private const float ComeSeconds = 3, LeaveSeconds = 2.7f, SignSeconds = 1, ThankSeconds = 1.7f, LastSeconds = 2;

    private static readonly string[] s_counts =
        [MN607_SoundKey.kr_m_2na_19_02, MN607_SoundKey.kr_m_2na_15_02, MN607_SoundKey.kr_m_2na_16_02, MN607_SoundKey.kr_m_2na_17_02, MN607_SoundKey.kr_m_2na_18_02];

    public List<MN607_FruitBox> boxs = [];
    public MN607_Murchant murchant = null!;
    public ParticleSystem clearEffect = null!;

    /// <summary>The keys of what she wants, and of what the boxes hold together.</summary>
    public string task = "", result = "";

    private readonly List<(MN607_FruitBox Box, Vector3 Place)> _pile = [];
    private int _curStack;

    protected override bool CountsSlips => true;

    protected override bool KeepsMistakes => false;

    protected override void SetUp()
    {
        foreach (var box in boxs)
            box.Node.IsSwitchedOn = false;
        murchant.Hide();
        if (IsFirstStage)
            murchant.Wait();
    }

    protected override async Task Play()
    {
        SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_09_whoosh);
        foreach (var box in boxs)
            box.Node.PopUp();
        if (IsFirstStage)
            await CountFruits();
        else
            await Task.WhenAll(FillBoxes(), murchant.Come(ComeSeconds));
        murchant.ShowCountText();
        _pile.AddRange(boxs.Select(static box => (box, box.Node.LocalPosition)));
        foreach (var box in boxs)
            TakeCareOf(box);
        GiveTask(task);
        await Wait.Until(() => _curStack == boxs.Count, Visit);
        await Pause(2);
        await Explain(result, [.. boxs.Select(static box => box.Node)]);
        murchant.textRoot.Pulse(1.2f, 0.6f);
        await Pause(SignSeconds);
        clearEffect.PlayOnce(murchant.wagon.Node.Position);
        SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn407_07_stageclear);
        await SayGoodbye();
    }

    /// <summary>The first box shows what ten is.</summary>
    private async Task CountFruits()
    {
        await Pause(0.7f);
        await Say(MN607_SoundKey.kr_mn607_na_01);
        for (var i = 0; i < boxs[0].fruits.Length; i++)
        {
            SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_08_pop);
            boxs[0].Fill(i);
            await Pause(MathF.Max(0.6f, SpokenNumber.Say(i + 1)));
        }
        await Say(MN607_SoundKey.kr_m_2na_33_01);
        boxs[0].Node.Pulse(1.2f, 0.7f);
        await Pause(1);
    }

    private async Task FillBoxes()
    {
        for (var i = 0; i < boxs[0].fruits.Length; i++)
        {
            SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_08_pop);
            foreach (var box in boxs)
                box.Fill(i);
            await Pause(0.25f);
        }
    }

    private void TakeCareOf(MN607_FruitBox box)
    {
        box.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_03_takebox);
        box.Dropped += drop => Judge(box, drop.IsRight);
    }

    private void Judge(MN607_FruitBox box, bool isRight)
    {
        if (!isRight)
        {
            SoundLoader.PlaySfxFromKey(MN607_SoundKey.lc401_01_fail);
            SoundLoader.PlaySfxFromKey(MN607_SoundKey.mo523_02_back_02_01);
            murchant.murchantAnim.State.PlayOnce("bad");
            Say(Game.Random.Pick([MN607_SoundKey.kr_m_fema_14, MN607_SoundKey.kr_m_fema_14_01])).Forget();
            MissAndHelp();
            return;
        }
        Hit();
        CloseGap(box);
        box.Settled += () => murchant.Load(box);
        SoundLoader.PlaySfxFromKey(MN607_SoundKey.mn607_07_marimba_03);
        Say(s_counts[_curStack++]).Forget();
        if (_curStack == boxs.Count)
            Interact!.CanInteract = false;
    }

    /// <summary>The boxes that stood on the one taken come down, so that none stays in the air. All others stay where the child sees them.</summary>
    private void CloseGap(MN607_FruitBox taken)
    {
        var index = _pile.FindIndex(one => one.Box == taken);
        var gap = _pile[index].Place;
        _pile.RemoveAt(index);
        while ((index = _pile.FindIndex(one => IsOver(one.Place, gap))) >= 0)
        {
            var (box, place) = _pile[index];
            box.GlideTo(gap, Ease.InQuad);
            _pile[index] = (box, gap);
            gap = place;
        }
    }

    private static bool IsOver(Vector3 upper, Vector3 lower) => upper.Y > lower.Y && MathF.Abs(upper.X - lower.X) < MN607_FruitBox.Width;

    private async Task SayGoodbye()
    {
        murchant.textRoot.ScaleTo(0, SignSeconds);
        murchant.murchantAnim.State.PlayOnce(IsLastStage ? "greeting" : "good");
        await Task.WhenAll(Say(MN607_SoundKey.kr_m_fema_13_02), Pause(IsLastStage ? LastSeconds : ThankSeconds));
        if (!IsLastStage)
            await murchant.Leave(LeaveSeconds);
    }
}

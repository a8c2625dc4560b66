namespace Tovana.Contents.Exp.E0561;

/// <summary>Bimo writes, and then calls: Zerodavi has got a parcel with a computer in it. The child cuts it open.</summary>
public sealed class E0561_Message : MessageStage
{
    private const float GoneSeconds = 0.3f;

    public FilmButtons buttons = null!;

    /// <summary>The child's answers: it has looked into a computer, or not yet.</summary>
    public Node yes = null!, no = null!;
    public IncomingCall call = null!;
    public FilmButton scissors = null!;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0561_SoundKey.BGM001);
        messageManager.Show();
        await Receive(E0561_SoundKey.kr_E0561_bi_01_1, Pictures.Get("waving hand"), Pictures.Get("laptop"));
        await Answer();
        messageManager.Node.ExFadeActive(false, GoneSeconds);
        await call.Take(E0561_SoundKey.TakeTheCall, Visit);
        await PlayCall(ParcelStory.Calls);
        await PlayVideo_1(ParcelStory.WaitsForTheScissors, isLoop: true);
        await scissors.Press(E0561_SoundKey.CutTheTape, Visit);
        await PlayVideo_1(ParcelStory.Opens);
        CompleteStage();
    }

    private async Task Answer()
    {
        await Receive(E0561_SoundKey.kr_E0561_bi_01_2, Pictures.Get("magnifying glass"), Pictures.Get("laptop"));
        await Ask(E0561_SoundKey.TouchYourAnswer, Pictures.Get("thumbs up"), Pictures.Get("thumbs down"));
        ShowThatChildWrites();
        foreach (var answer in new[] { yes, no })
        {
            answer.IsSwitchedOn = true;
            answer.PopUp();
        }
        SoundLoader.PlaySfxFromKey(E0561_SoundKey.c0162_02_maptile_02);
        var hasLooked = await buttons.Press(E0561_SoundKey.TouchYourAnswer, Visit, yes, no) == yes;
        foreach (var answer in new[] { yes, no })
            answer.ExFadeActive(false, GoneSeconds);
        await Send("", Pictures.Get(hasLooked ? "thumbs up" : "thumbs down"));
        await Receive(hasLooked ? E0561_SoundKey.kr_E0561_bi_02_1 : E0561_SoundKey.kr_E0561_bi_03_1, Pictures.Get(hasLooked ? "star-struck" : "hugging face"));
        await Receive(hasLooked ? E0561_SoundKey.kr_E0561_bi_02_2 : E0561_SoundKey.kr_E0561_bi_03_2, Pictures.Get("package"), Pictures.Get("telephone receiver"));
    }
}

namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>
/// Behind a finished round: parents sign it. When the round has only just been finished, the sheet rises as soon as the reward lies in
/// its place. Signed, it turns over and shows the signature.
/// </summary>
public sealed class HomeMain_ProtectorConfirm : HomeMain_LectureGroup
{
    private const string Words = "HomeMain_CurriculumView_8";
    private const float AppearedMoveDuration = 0.5f, SetSignatureDataRotateDuration = 0.25f, ButtonSize = 230, TitleSize = 54, Below = 1100;
    private static readonly Vector2 s_signatureSize = new(700, 330);

    private UiRect _wrapper = null!;
    private Image _confirm = null!, _signature = null!;
    private RawImage _signatureImage = null!;
    private Texture? _texture;
    private string? _address;

    private bool IsDue => Scroller.AppearedProtectorConfirmDataIndex == DataIndex;

    protected override void Build()
    {
        _wrapper = this.Box("Wrapper").Fill(0, Margin, 0, Margin);
        _confirm = Page("Confirm");
        TouchedFriend.Create(_confirm, Cast.Bimo, Corner.BottomLeft, new(230, 60), 0.84f, "dance");
        _confirm.RoundButton(Icons.Pencil, Palette.Violet, ButtonSize, OnWrapperButtonClick).Place(Corner.Right, new(-250, -40), new(ButtonSize)).Node.Name = "Sign";
        AddTrophy(_confirm, Corner.Middle, new(-40, -30), () => this.Say(Words).Forget());
        var title = _confirm.Text(Game.Locales.Text(Words)).Place(Corner.Top, new(0, -80), new(1000, 80));
        (title.Style, title.IsTarget) = (new() { Font = Fonts.Bold, Size = TitleSize, Color = UiNodes.Ink, Shrinks = true, Wraps = false }, false);

        _signature = Page("Signature");
        AddTrophy(_signature, Corner.Left, new(200, 0), static () => { });
        _signatureImage = new Node("Picture", _signature.Node).Add<RawImage>().Place(Corner.Right, new(-60 - (s_signatureSize.X / 2), 0), s_signatureSize);
        _signatureImage.IsTarget = false;
    }

    protected override void Fill(LectureGroupCellInfo info)
    {
        (_confirm.Node.IsSwitchedOn, _signature.Node.IsSwitchedOn) = (true, false);
        _confirm.Node.LocalScale = Vector3.One;
        _wrapper.AnchoredPosition = new(0, IsDue ? -Below : 0);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Game.Tweens.Complete(_wrapper);
    }

    protected override void OnDestroy() => _texture?.Dispose();

    protected override void OnJumpToDataIndexCompleted(int dataIndex)
    {
        this.StopAllRoutines();
        if (dataIndex == DataIndex)
            this.StartRoutine(Arrive());
    }

    private System.Collections.IEnumerator Arrive()
    {
        if (IsDue)
        {
            yield return Yield.While(() => Manager.View<HomeMain_CurriculumView>().RewardGround.IsRevealing);
            Game.PlayEffect("elevator01");
            Scroller.ProtectorConfirmIsAppeared = true;
            yield return _wrapper.MoveYTo(0, AppearedMoveDuration).Ease(Ease.OutBack);
        }
        var isNew = string.IsNullOrWhiteSpace(Curriculum.signature);
        yield return Yield.While(() => string.IsNullOrWhiteSpace(Curriculum.signature));
        if (!_confirm.Node.IsSwitchedOn)
            yield break;
        if (_texture is null || _address != Curriculum.signature)
        {
            var address = Curriculum.signature!;
            var download = Signatures.Get(address);
            yield return download;
            if (!download.IsCompletedSuccessfully || download.Result is not { } fetched)
                yield break;
            _texture?.Dispose();
            (_signatureImage.Texture, _texture, _address) = (fetched, fetched, address);
        }
        var picture = _texture;
        var scale = MathF.Min(s_signatureSize.X / picture.Width, s_signatureSize.Y / picture.Height);
        _signatureImage.Rect.Size = new Vector2(picture.Width, picture.Height) * scale;
        yield return _confirm.Node.ScaleTo(new Vector3(0, 1, 1), SetSignatureDataRotateDuration).Ease(Ease.Linear);
        (_confirm.Node.IsSwitchedOn, _signature.Node.IsSwitchedOn) = (false, true);
        _signature.Node.LocalScale = new(0, 1, 1);
        if (isNew)
            Game.PlayEffect("fanfare");
        yield return _signature.Node.ScaleTo(1, SetSignatureDataRotateDuration).Ease(Ease.Linear);
    }

    private static void AddTrophy(Image page, Vector2 corner, Vector2 place, Action touched)
    {
        var trophy = page.Image(new Sprite(Pictures.Get("trophy"))).Place(corner, place, new(260));
        trophy.TouchButton(() =>
        {
            trophy.Node.PunchTurn();
            touched();
        }).GivesWay = false;
    }

    private void OnWrapperButtonClick() => Manager.onRequestProtectorSign.OnNext(Curriculum.round);

    private Image Page(string name)
    {
        var page = _wrapper.Panel(Color.White, Radius, name).Fill();
        page.HasShadow = true;
        return page;
    }
}

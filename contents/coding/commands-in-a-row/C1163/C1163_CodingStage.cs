namespace Tovana.Contents.Coding.C1163;

/// <summary>The child writes a dance. While the friends dance it, the child plays with the lights.</summary>
public sealed class C1163_CodingStage : PlavoCodingPrograming_Stage
{
    private const float ZoomSeconds = 0.5f, MusicSeconds = 2, CameraSize_Zoom = 300, CameraSize_Default = 540;

    public IReadOnlyList<C1163_Dancer> dancers = [];
    public C1163_Light lightMotion = null!;

    /// <summary>Switch the lights, during the dance.</summary>
    public CodingButton centerLightToggle = null!, sideLightToggle = null!;

    /// <summary>The buttons of the effects.</summary>
    public IReadOnlyDictionary<CodingButton, C1163_StageEffect> stageEffectDict = new Dictionary<CodingButton, C1163_StageEffect>();

    private bool _isCenterOn = true, _isSideOn = true, _wasPhotoOffered;
    private ShowButtons _show = null!;

    protected override bool SmokesWhenCleared => false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(C1163_SoundKey.BGM, MusicSeconds);
        SoundLoader.PlayFromKey(C1163_SoundKey.mn619_cheer_1);
        SoundLoader.PlayFromKey(C1163_SoundKey.mn619_cheer_3);
        await Pause(2);
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(Visit);
        GiveTask(C1163_SoundKey.kr_c1163_na_01);
        programingShareData.buttonClickInteract.CanInteract = true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        centerLightToggle.OnClick += (_, _) => Touch(!_isCenterOn, _isSideOn);
        sideLightToggle.OnClick += (_, _) => Touch(_isCenterOn, !_isSideOn);
        _show = new(stageEffectDict, centerLightToggle, sideLightToggle);
        foreach (var (button, effect) in stageEffectDict.Where(static pair => pair.Value is not C1163_AutoOffStageEffect))
            button.OnClick += (_, _) =>
            {
                if (effect.IsOn)
                    SoundLoader.PlaySfxFromKey(C1163_SoundKey.Light);
            };
        lightMotion.Set(isCenterOn: true, isSideOn: true);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (Game.Screen.MainCamera is { } camera)
            camera.Size = CameraSize_Default;
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        _show.Allow(true);
        await base.PlayScriptRoutine(run);
        _show.Allow(false);
        if (_wasPhotoOffered)
            return;
        _wasPhotoOffered = true;
        await Say(C1163_SoundKey.Photo);
    }

    protected override Task RepeatTask(CancellationToken token) => NextMoves().FirstOrDefault() is Move.Confirm ? Remind(C1163_SoundKey.Photo, token) : base.RepeatTask(token);

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        await EnterCommandBlock(block, Dance((C1163_CommandType)block.Command), run);
        if (isLast)
            Rest();
        return true;
    }

    protected override void StopCommandRoutine()
    {
        base.StopCommandRoutine();
        _show.Allow(false);
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        Rest();
        Switch(isCenterOn: true, isSideOn: true);
        _show.SwitchOff();
    }

    /// <summary>Only the child's switches are heard.</summary>
    private void Touch(bool isCenterOn, bool isSideOn)
    {
        SoundLoader.PlaySfxFromKey(C1163_SoundKey.Light);
        Switch(isCenterOn, isSideOn);
    }

    private void Switch(bool isCenterOn, bool isSideOn)
    {
        (_isCenterOn, _isSideOn) = (isCenterOn, isSideOn);
        lightMotion.Set(isCenterOn, isSideOn);
        // A single light in the middle brings the dancers nearer.
        Game.Screen.MainCamera!.ZoomTo(isCenterOn && !isSideOn ? CameraSize_Zoom : CameraSize_Default, ZoomSeconds);
    }

    /// <summary>Each dances it once. Tells when all have done so.</summary>
    private float Dance(C1163_CommandType move) => dancers.Max(dancer => dancer.PlayDance(move));

    private void Rest()
    {
        foreach (var dancer in dancers)
            dancer.PlayIdle();
    }
}

using Tovana.Common.Script.Global.Hoxen;
using Tovana.Common.Script.Global.L10n.Scripts;
using Tovana.Lobby.ConsentPopup.Scripts;

namespace Tovana.Lobby.Entry.Script;

/// <summary>
/// Starts the app while its sign shows, greets the family, and leads home. As long as parents haven't agreed to the terms, it asks them before that.
/// </summary>
public sealed class EntryMain : Component
{
    private const float Loaded = 100;

    private Canvas _canvas = null!;
    private EntryCompanySplash _companySplash = null!;
    private EntryProgressBar _progressBar = null!;

    private static APIManager API => APIManager.Instance;
    private static GameDataManager Data => GameDataManager.Instance;

    protected override void OnCreate()
    {
        _canvas = Node.Get<Canvas>()!;
        _companySplash = EntryCompanySplash.Create(_canvas);
        _progressBar = EntryProgressBar.Create(_canvas);
        InitializeSetting().Forget();
    }

    private async Task InitializeSetting()
    {
        var splash = _companySplash.FadeInName();
        await GameMainManager.InitializeAndDefaultSetting();
        AppSettingManager.Instance.IsGreeting = true;
        TellHost();
        var isAtOnce = await DefaultGameDataInit();
        await splash;
        Lifetime.Token.ThrowIfCancellationRequested();    // the window was closed meanwhile
        // Whoever had to try again has waited long enough, and isn't greeted. Parents are asked all the same.
        if (isAtOnce || await NeedsConsent())
        {
            var title = EntryTitle.Create(_canvas);
            await _companySplash.FadeOutAll();
            await CheckTermsConditionsConsent(title);
            if (isAtOnce)
                await title.Greet();
        }
        // Whoever played last isn't always the one who sits here now.
        if (Game.Services.Find<IFamily>() is { Children.Count: > 1 })
            await LoginSequence.StartSequence();
        GoNextScene();
    }

    private void TellHost()
    {
        API.DidLoadedForSceneName(DidLoadedForSceneNameType.StartUnitySplash);
        Hoxen.Instance.DefaultKeyLog(HoxenType.Splash);
        API.InitializeFaceImageAnalysis();
        GameMainManager.Instance.AskForNewVersion().Forget();
    }

    /// <summary>Brings in what every scene needs. When something is missing the family is asked to try again, as often as it takes.</summary>
    /// <returns>Whether nothing was missing.</returns>
    private async Task<bool> DefaultGameDataInit()
    {
        for (var isAtOnce = true; ; isAtOnce = false)
        {
            try
            {
                await GameMainManager.Instance.DefaultGameDataInit();
                if (GameMainManager.BringsAllContent)
                    GameMainManager.Instance.DefaultCommonAsset(null, null, 0, Loaded).Forget();
                else
                    await GameMainManager.Instance.DefaultCommonAsset(_progressBar.ProgressUpdate, Refuse, 0, Loaded);
                _progressBar.Hide();
                return isAtOnce;
            }
            catch (Exception error) when (IsAlive)
            {
                FWDebug.LogWarning($"[EntryMain] {error}");
                await AskToRetry((error as ManagerException)?.ErrorType ?? ManagerExceptionType.CommonLoadFail);
                await GameMainManager.Instance.AskHost();
            }
        }
    }

    /// <summary>Fails for what the common content lacks: room, a network, or something else.</summary>
    internal static void Refuse(string missing) => throw new ResourceException(
        Enum.TryParse<ManagerExceptionType>(missing, out var type) && type is ManagerExceptionType.DiskSpaceFail or ManagerExceptionType.NetworkDisabled ? type : ManagerExceptionType.CommonLoadFail);

    private Task AskToRetry(ManagerExceptionType missing) => Tell(
        PopupOptionType.NotFindRetry,
        missing switch
        {
            ManagerExceptionType.DiskSpaceFail => Game.Locales.Text(GlobalStringKeyDefine.NotFindPopupDiskSpaceTitle),
            ManagerExceptionType.NetworkDisabled => Game.Locales.Text(GlobalStringKeyDefine.NetworkPopupContentTitle),
            _ => null,
        },
        missing == ManagerExceptionType.DiskSpaceFail ? Game.Locales.Text(GlobalStringKeyDefine.NotFindPopupDiskSpaceSubTitle) : null);

    /// <summary>Ends when somebody has read it.</summary>
    private static Task Tell(PopupOptionType button, string? title, string? subtitle = null)
    {
        var answer = new TaskCompletionSource();
        PopupManager.Instance.ShowPopup(new PopupOption
        {
            popupType = PopupType.NotFindPage,
            popupOptionType = button,
            title = title,
            subjectTitle = subtitle,
            confirmCallBack = _ =>
            {
                PopupManager.Instance.HidePopup();
                answer.TrySetResult();
            },
        });
        return answer.Task;
    }

    /// <summary>Parents agree to the terms before their child plays.</summary>
    private static async Task<bool> NeedsConsent() => Consent.IsAskedHere && await Consent.IsMissing();

    /// <summary>Asks for it. A child who is alone hears that it needs its parents.</summary>
    private async Task CheckTermsConditionsConsent(Component place)
    {
        if (!await NeedsConsent())
            return;
        this.Say("EntryCallParents").Forget();
        var isGiven = await TermsConditionsConsentPopup.Show(place);
        Lifetime.Token.ThrowIfCancellationRequested();    // the window was closed meanwhile
        if (!isGiven)
            return;
        // Where this computer can't remember it, they would be asked at each start and never know why.
        if (!await Consent.Send(EGlobalUserAgreementMethod.Agree) && Game.Services.Find<IFamily>() is not null)
            await Tell(PopupOptionType.NotFindConfirm, Game.Locales.Text("FamilyNotSaved"));
    }

    private static void GoNextScene()
    {
        var main = GameMainManager.Instance;
        main.HasLateChild.Value = AppSettingManager.Instance.IsGreeting = false;
        main.NextScene(main.CheckFirstIntro() ? Data.introDataInfo : Data.homeDataInfo, sceneTransitionOption: new SceneTransitionOption(SceneTransitionType.Capture));
    }
}

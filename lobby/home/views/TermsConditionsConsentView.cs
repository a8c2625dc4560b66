using Tovana.Lobby.ConsentPopup.Scripts;
using Tovana.Lobby.Entry.Script;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Asks again for the agreement to the terms, after it was taken back.</summary>
public sealed class TermsConditionsConsentView : HomeMain_View
{
    public override HomeViewType viewType => HomeViewType.TermsConditionsConsent;

    protected override Task Fill()
    {
        Node.DestroyChildrenNow();
        EntryTitle.Create(this);
        Ask().Forget();
        return Task.CompletedTask;
    }

    private async Task Ask()
    {
        if (!await TermsConditionsConsentPopup.Show(this))
            return;
        Consent.Send(EGlobalUserAgreementMethod.Agree).Forget();
        if (IsAlive)
            Manager.homeDataInfo.OnNext(HomeViewType.HomeMain);
    }
}

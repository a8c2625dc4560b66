namespace Tovana.Lobby.HomeMain.Views;

/// <summary>Asks again for the agreement to the terms, after it was taken back.</summary>
public sealed class TermsConditionsConsentView : UnbuiltView
{
    public override HomeViewType viewType => HomeViewType.TermsConditionsConsent;
}

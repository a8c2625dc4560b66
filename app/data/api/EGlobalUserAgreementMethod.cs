namespace Tovana.Common.Script.Manager.API;

/// <summary>What is done with the agreement to the terms.</summary>
public enum EGlobalUserAgreementMethod
{
    None,
    Research,
    Agree,
    Retreat,
}

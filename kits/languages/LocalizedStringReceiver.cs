namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Makes something of a text of the chosen language; a scene binds it to <see cref="LocalizedText.Changed"/>.</summary>
public abstract class LocalizedStringReceiver : Component, ILocalizedStringReceiver
{
    public abstract void Receive(string localizedString);
}

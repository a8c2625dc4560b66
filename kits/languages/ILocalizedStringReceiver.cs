namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>Takes a text whenever the language changes.</summary>
public interface ILocalizedStringReceiver
{
    void Receive(string localizedString);
}

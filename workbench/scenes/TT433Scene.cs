/*
 * Opens the LovoApiPresenter stage, where a typed text goes to the speech service.
 */
using Tovana.Modules.LovoTTS;

namespace Tovana.SchoolDebug.Scenes;

public sealed class TT433Scene : ToolScene
{
    public override string Title => "Lets a service on the web speak";

    protected override void Build() => Open<LovoApiPresenter>(Code);
}

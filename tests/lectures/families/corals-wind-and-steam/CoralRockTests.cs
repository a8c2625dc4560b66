using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Contents.Exp.E0662;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Corals that a child plants, one on each rock.</summary>
public sealed class CoralRockTests : IDisposable
{
    private readonly LectureRun _run = new(new E0662Scene());

    private static E0662Stage4? Planting => Game.Current.Scenes.FindAll<E0662Stage4>().FirstOrDefault(static stage => stage.Interact is { CanInteract: true });

    public void Dispose() => _run.Dispose();

    [Fact]
    public void WhoBringsACoralToATakenRockHearsThatOneGrowsThere()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Planting?.areas.Any(static rock => !rock.IsFree) == true);
        var rock = Planting!.areas.First(static rock => !rock.IsFree).Node;

        _run.Game.Carry(Planting.Node.FindAll<LoosePiece>().First(static coral => coral.Place is null).Node, rock.Position);

        Assert.Contains("growing there already", SoundManager.Instance.Line?.Name);
        Assert.Empty(_run.Failures);
    }
}

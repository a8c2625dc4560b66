using Tovana.Contents.Coding.C1063;
using Tovana.Contents.Coding.C1063.Scripts;
using Tovana.Modules.Common.Plavo.Lecture.Coding;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A robot smith at two belts.</summary>
public sealed class SmithyTests : IDisposable
{
    private readonly LectureRun _run = new(new C1063Scene());

    private static C1063_Stage? Stage => Game.Current.Scenes.FindAll<C1063_Stage>().FirstOrDefault(static stage => stage.Node.IsActive && stage.belts.Count > 1 && stage.Interact is { CanInteract: true });

    public void Dispose() => _run.Dispose();

    /// <summary>H beats, S sharpens, U and D go to the other belt. A hammer and a spear come on the lower belt, then a hammer on the upper one.</summary>
    [Theory]
    [InlineData("HSUH", 3, null)]
    [InlineData("SSUH", 0, nameof(C1063_SoundKey.kr_c1063_dwarf_09))]
    [InlineData("HHUH", 1, nameof(C1063_SoundKey.kr_c1063_dwarf_08))]
    [InlineData("DSUH", 0, nameof(C1063_SoundKey.kr_c1063_dwarf_10))]
    [InlineData("USUH", 0, nameof(C1063_SoundKey.kr_c1063_dwarf_11))]
    [InlineData("HSHH", 2, nameof(C1063_SoundKey.kr_c1063_dwarf_11))]
    public void TheRobotMakesWhatComesOrOneHearsWhyNot(string script, int made, string? reason)
    {
        _run.Open();
        using var here = _run.Game.Enter();
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(static () => Stage is not null);
        var (stage, said) = (Stage!, new List<string>());
        _run.Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        stage.Give([.. script.Select(static letter => (ScriptStep)(letter switch
        {
            'H' => C1063_CommandType.Forging,
            'S' => C1063_CommandType.Grinding,
            'U' => C1063_CommandType.Up,
            _ => C1063_CommandType.Down,
        }))]);
        _run.Game.Tap(stage.playButton.Node);
        Assert.True(_run.Game.StepUntil(() => stage.StageResult!.tryCount.Value > 0, 60));

        Assert.Equal(made, stage.weapons.Count(static one => !one.Weapon.Node.IsSwitchedOn));
        Assert.Equal(reason is null ? 0 : 1, stage.StageResult!.wrongCount.Value);
        if (reason is not null)
        {
            Assert.True(_run.Game.StepUntil(() => !stage.IsComingBack, 20));
            Assert.Contains(_run.Lecture.Sounds.Speech.Single(line => line.Key == reason).Text, said);
            Assert.All(stage.weapons, static one => Assert.True(one.Weapon.Node.IsSwitchedOn));
            Assert.Equal(stage.platforms[0], stage.robot.Node.Position.Y, 1f);
        }
        Assert.Empty(_run.Failures);
    }
}

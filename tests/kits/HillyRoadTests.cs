using System.Xml;
using System.Xml.Linq;
using Tovana.Modules.Pabbo.Documents;
using Tovana.Modules.RoadTrip.Terrain;

namespace Tovana.Kits.Tests;

/// <summary>Roads over hills, and the files in which they and other scenes are kept.</summary>
public sealed class HillyRoadTests : GameTests
{
    private const string Map = "roads/Map.xml";

    private static XElement Written { get; } = PabboXml.LoadXml("""
        <Lecture isNew="TRUE" size="1.5">
          <Stage><Left><Value>1 2 3</Value></Left><Turn>(0.5, 0, a, 0.5)</Turn><Paint>255,0,51</Paint><Flag>True</Flag><Empty /></Stage>
          <Stage><Value>1,2</Value><Paint>0.5 0.5 0.5 1</Paint><Flag>true</Flag></Stage>
        </Lecture>
        """).Root!;

    [Fact]
    public void WhatAnElementHoldsIsReadInAnyOfItsForms()
    {
        XElement[] stages = [.. PabboXml.StagesOf(Written.Document!)];
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(1, 2, 0)), (stages[0].GetChildVector("Left/Value"), stages[1].GetChildVector("Value")));
        Assert.Equal((new Quaternion(0.5f, 0, 0, 0.5f), default, Quaternion.Identity), (stages[0].GetChildQuaternion("Turn"), stages[0].GetChildQuaternion("Empty"), stages[0].GetChildQuaternion("None")));
        Assert.Equal((new Color(1, 0, 0.2f), new Color(0.5f, 0.5f, 0.5f), Color.Clear), (stages[0].GetChildColor("Paint", isByte: true), stages[1].GetChildColor("Paint"), stages[0].GetChildColor("None")));
        Assert.Equal((true, false, true), (stages[0].GetChildBoolean("Flag"), stages[1].GetChildBoolean("Flag"), Written.GetAttributesValueBoolean("isNew")));
        Assert.Equal((0, 0, 1.5f), (stages[0].GetChildInt("Empty"), stages[0].GetChildFloat("None"), Written.GetAttributesValueFloat("size")));
        Assert.Throws<FormatException>(() => PabboXml.convertVector3("1 2"));
        Assert.Throws<OverflowException>(static () => new XElement("Stage", new XElement("Value", 3_000_000_000)).GetChildInt("Value"));
        Assert.Empty(PabboXml.StagesOf(new(new XElement("Points"))));
    }

    [Fact]
    public void AKeptDocumentIsFoundAlsoScrambledAndADamagedOneIsTold()
    {
        Assert.Null(PabboXml.Load(Map));
        PabboXml.Save(Map, Written.Document!);
        PabboXml.Encode(Map);
        Assert.False(Game.Files.Exists(Map));
        Assert.True(XNode.DeepEquals(Written, PabboXml.Load(Map)!.Root));
        Assert.DoesNotContain("Stage", Game.Files.ReadText("roads/Map.data"), StringComparison.Ordinal);

        Game.Files.Write(Map, "<Lecture>");
        Assert.Null(PabboXml.Load(Map));
        // Nothing is fetched from elsewhere because a file says so, and no file leads out of the app's folder.
        Assert.Throws<XmlException>(() => PabboXml.LoadXml("""<!DOCTYPE a [<!ENTITY b SYSTEM "file:///etc/hostname">]><a>&b;</a>"""));
        Assert.Throws<ArgumentException>(() => PabboXml.Load("../Map.xml"));
    }

    [Fact]
    public void ARoadGoesThroughAllItsPointsAndIsLevelBesideThem()
    {
        var road = PabboRoadTripTerrain.Add(new Node("stage"));
        Assert.Equal((PabboRoadTripTerrain.Horizon, 0), (MathF.Round(road.GetHeight(1500)), MathF.Round(road.GetAngle(1500))));
        // Before the hills it stays level.
        Assert.Null(road.Create(new(0, 100)));
        var last = road.Create(new(3000, -100))!;
        var first = road.Create(new(2000, -300))!;
        Assert.Equal([first, last], road.Points.Where(road.IsHill));
        Assert.Equal((-300f, -100f), (MathF.Round(road.GetHeight(2000)), MathF.Round(road.GetHeight(3000))));
        Assert.True(road.GetAngle(2500) > 0);
        Assert.True(road.GetAngle(3500) < 0);
        Assert.Equal(PabboRoadTripTerrain.Horizon, road.GetHeight(1e5f));

        // A handle says how it leaves a point, and all is there again at the next visit.
        first.stick += new Vector2(0, 40);
        road.TerrainUpdate();
        Assert.True(road.GetAngle(2010) > 45);
        PabboXml.Save(Map, road.Write());
        var again = PabboRoadTripTerrain.Add(new Node("stage"), PabboXml.Load(Map));
        Assert.Equal(road.Points.Select(static point => (point.position, point.stick)), again.Points.Select(static point => (point.position, point.stick)));

        // One in which a word or nothing finite stands for a number is no road.
        foreach (var height in new[] { "high", "NaN" })
        {
            var damaged = road.Write();
            damaged.Root!.Elements("point").Last().Element("position")!.Value = $"5000,{height},0";
            Assert.Equal(PabboRoadTripTerrain.Horizon, PabboRoadTripTerrain.Add(new Node("stage"), damaged).GetHeight(2000), 1f);
        }

        again.Remove(again.Points[2]);
        again.Remove(again.Points[0]);
        Assert.Equal(5, again.Points.Count);
    }
}
